import { useEffect } from 'react';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { getOfferedTimes } from 'modules/experience/offered-times';
import { useAvailability } from 'modules/experience/use-availability';

/** Proposes the first time of the chosen host on the chosen day, until the guest chooses one. */
export function useDefaultHostTime(experience: Experience) {
  const choice = useAvailability(experience);
  const { date, time, host, availableTimes } = choice;
  const first = host ? getOfferedTimes(experience, availableTimes, date, host.id)[0] : undefined;
  useEffect(() => {
    if (!time && first) hub.flux.actions.experiencefilter.setTime({ time: first });
  }, [time, first]);
  return choice;
}
