import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import { useLateStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';
import { toDateString, type DateString } from 'core/time/days';
import { useNow } from 'core/time/use-now';
import { experienceLoads, experienceStore } from './experience-flux';
import { toGuestDays } from './offered-times';
import { getOnlineHost } from './online-host';

/** The day that the guest's clock shows, also when the page stays open over midnight. */
export const useToday = (): DateString => toDateString(useNow());

/** The days on which an experience can be booked, as the guest's clock counts them. */
export function useDays(experience: Experience): DateString[] {
  const { experienceId, data } = useLateStore(experienceStore, (store) => store.getAvailableDates());
  const days = (experienceId === experience.id && data) || experience.availabledates;
  const today = useToday();
  return useMemo(() => toGuestDays(experience, days, today), [experience, days, today]);
}

/** The same for each of several hosts. */
export function useDaysPerHost(experience: Experience, isWanted = true): Load<Record<string, DateString[]> | null> {
  const { id } = experience;
  const perHost = useLateStore(experienceStore, (store) => store.getAvailableDatesPerHost());
  const fetch = () => void experienceLoads().fetchAvailableDatesPerHost(id);
  useEffect(() => {
    const held = experienceStore().getAvailableDatesPerHost();
    const isKnown = held.experienceId === id && held.data;
    if (isWanted && !isKnown) fetch();
    // oxlint-disable-next-line react/exhaustive-deps -- the question is what counts
  }, [id, isWanted]);
  const today = useToday();
  const isOwn = perHost.experienceId === id;
  const days = isOwn ? perHost.data : null;
  const data = useMemo(
    () => days && Object.fromEntries(Object.entries(days).map(([host, own]) => [host, toGuestDays(experience, own, today)])),
    [experience, days, today],
  );
  return { status: isOwn ? perHost.status : LOADING_STATUS.LOADING, data, retry: fetch };
}

/** The days on which one of several hosts can be booked; nothing while they aren't known, or without a host. */
export function useHostDays(experience: Experience, hostId?: string): DateString[] | undefined {
  const { data } = useDaysPerHost(experience, !!hostId);
  return hostId && data ? (data[hostId] ?? []) : undefined;
}

/** The days that can be chosen on the way to a booking: of an online experience those of the host who leads it. */
export function useBookableDays(experience: Experience): Load<DateString[] | null> {
  const isOneOfSeveral = experience.experienceType === 'online' && experience.is_originals;
  const all = useDays(experience);
  const { data, ...perHost } = useDaysPerHost(experience, isOneOfSeveral);
  if (!isOneOfSeveral) return { status: LOADING_STATUS.LOADED, data: all, retry: perHost.retry };
  return { ...perHost, data: data && (data[getOnlineHost(experience).id] ?? []) };
}
