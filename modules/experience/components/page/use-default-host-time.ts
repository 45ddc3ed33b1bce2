import { useEffect } from 'react';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { useAvailability } from 'modules/experience/use-availability';

/** Proposes the first time of the chosen host on the chosen day, until the guest chooses one. */
export function useDefaultHostTime(experience: Experience) {
  const choice = useAvailability(experience);
  const { time, host, timesOfDay } = choice;
  const first = host ? timesOfDay?.data?.[host.id]?.[0] : undefined;
  useEffect(() => {
    if (!time && first) hub.flux.actions.experiencefilter.setTime({ time: first });
  }, [time, first]);
  return choice;
}
