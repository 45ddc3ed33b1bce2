import { useEffect } from 'react';
import { AN_HOUR, useComingBack } from 'core/browser/use-coming-back';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import { experienceLoads, experienceStore } from './experience-flux';
import { extractShortId } from './route-id';
import { setExperienceTimezoneOffset } from './timezone-offsets';

/** An address may have the id alone, or behind an old name. */
const isAt = (routeId: string, experience: Experience) =>
  extractShortId(experience.pretty_url).toLowerCase() === extractShortId(routeId).toLowerCase();

/**
 * Brings the experience that an address names into the store, and tells how that goes. What a guest chose for another one is
 * dropped.
 */
export function useExperiencePage(routeId: string, live: boolean) {
  const held = useLateStore(experienceStore, (store) => store.getExperience());
  const redirectUrl = useLateStore(experienceStore, (store) => store.getRedirectUrl());
  const lang = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters().lang!);
  const shortId = extractShortId(routeId);
  const fetch = () => void experienceLoads().fetchExperience(shortId, lang, live);

  useEffect(() => {
    const { data, lang: heldLang } = experienceStore().getExperience();
    const isOther = !data || !isAt(routeId, data);
    if (isOther) hub.flux.actions.experiencefilter.resetStore();
    if (isOther || heldLang !== lang) fetch();
    // The address decides what is asked, and how: the rest of it may change without another question.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [routeId, lang]);

  const { data } = held;
  useEffect(() => {
    if (data?.experienceType === 'online') setExperienceTimezoneOffset(data.id, data.timeZoneOffset);
  }, [data]);

  useComingBack(() => {
    if (!data) return;
    const loads = experienceLoads();
    loads.refreshAvailability(data.id);
    const { experienceId } = experienceStore().getAvailableDatesPerHost();
    if (experienceId === data.id) void loads.fetchAvailableDatesPerHost(data.id);
  }, AN_HOUR);

  /** Until the effect above has asked, the store may still hold the experience of the last page, or what became of it. */
  const isAsked = held.id === shortId;
  return {
    status: isAsked ? held.status : LOADING_STATUS.INITIAL,
    experience: data && isAt(routeId, data) ? data : null,
    redirectUrl: isAsked ? redirectUrl : null,
    retry: fetch,
  };
}
