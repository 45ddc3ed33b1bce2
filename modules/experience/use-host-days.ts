import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';

/** The days on which one of several hosts can be booked; nothing while they aren't known, or without a host. */
export function useHostDays(experienceId: string, hostId?: string): readonly DateString[] | undefined {
  const perHost = useFluxStore(['ExperienceStore'], (flux) => flux.store('ExperienceStore').getAvailableDatesPerHost());
  useEffect(() => {
    const held = hub.flux.store('ExperienceStore').getAvailableDatesPerHost();
    const isKnown = held.experienceId === experienceId && held.data;
    if (hostId && !isKnown) void hub.flux.actions.experiences.fetchAvailableDatesPerHost(experienceId);
  }, [experienceId, hostId]);
  if (!hostId || perHost.experienceId !== experienceId || !perHost.data) return undefined;
  return perHost.data[hostId] ?? [];
}
