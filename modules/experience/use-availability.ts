import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';
import { completeChoice, type Offer } from './booking-choice';
import { experienceLoads, experienceStore } from './experience-flux';
import { daysToKnow, getTimesOfDay } from './offered-times';
import { useToday } from './use-days';

const { LOADING, LOADED } = LOADING_STATUS;

/** Asks for what a guest's day needs to be offered, unless it is there or on its way. */
export function fetchTimes(experience: Experience, date: DateString) {
  const { experienceId, days } = experienceStore().getAvailableTimes();
  for (const day of daysToKnow(experience, date)) {
    const status = experienceId === experience.id ? days[day]?.status : undefined;
    if (status !== LOADED && status !== LOADING) void experienceLoads().fetchAvailableTimes(experience.id, day);
  }
}

/** Asks for them in any case: others book too. */
export function refreshTimes(experience: Experience, date: DateString) {
  for (const day of daysToKnow(experience, date)) {
    void experienceLoads().fetchAvailableTimes(experience.id, day);
  }
}

/** The times of an experience as far as they have come. */
function useKnownTimes({ id }: Experience) {
  const held = useLateStore(experienceStore, (store) => store.getAvailableTimes());
  return held.experienceId === id ? held.days : undefined;
}

/** Each host's times on a day as the guest's clock shows them, asked for when the day changes. */
export function useTimesOfDay(experience: Experience, date: DateString | null) {
  const days = useKnownTimes(experience);
  const isUnasked = !!date && !days?.[date];
  useEffect(() => {
    if (date) fetchTimes(experience, date);
  }, [experience, date, isUnasked]);
  return useMemo(() => (date ? getTimesOfDay(experience, days, date) : undefined), [experience, days, date]);
}

/**
 * What holds on the page of an experience, of what the guest has chosen and of what the page proposes, with the times of that
 * day on the guest's clock.
 */
export function useAvailability(experience: Experience, offer: Pick<Offer, 'days' | 'ownDays' | 'hostId' | 'proposes'> = {}) {
  const chosen = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getFilters());
  const days = useKnownTimes(experience);
  const choice = completeChoice(chosen, {
    ...offer,
    maxPeople: experience.maxPeople,
    today: useToday(),
    timesOn: (day) => getTimesOfDay(experience, days, day).data,
  });
  const { date } = choice;
  const timesOfDay = useTimesOfDay(experience, date);
  /** The same by its day, as those take it who compare hosts. */
  const availableTimes = useMemo(() => (date && timesOfDay ? { [date]: timesOfDay } : undefined), [date, timesOfDay]);
  return { ...choice, host: chosen.host, timesOfDay, availableTimes };
}
