import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';

const readStore = () => hub.flux.store('ExperienceStore').getAvailableDatesPerHost();

/** The days on which each of several hosts can be booked. */
export function useDaysPerHost(experienceId: string, isWanted = true) {
  const perHost = useFluxStore(['ExperienceStore'], readStore);
  const fetch = () => void hub.flux.actions.experiences.fetchAvailableDatesPerHost(experienceId);
  useEffect(() => {
    const held = readStore();
    const isKnown = held.experienceId === experienceId && held.data;
    if (isWanted && !isKnown) fetch();
    // oxlint-disable-next-line react/exhaustive-deps -- the question is what counts
  }, [experienceId, isWanted]);
  return perHost.experienceId === experienceId ? { ...perHost, retry: fetch } : undefined;
}

/** The days on which one of several hosts can be booked; nothing while they aren't known, or without a host. */
export function useHostDays(experienceId: string, hostId?: string): readonly DateString[] | undefined {
  const perHost = useDaysPerHost(experienceId, !!hostId);
  return hostId && perHost?.data ? (perHost.data[hostId] ?? []) : undefined;
}
