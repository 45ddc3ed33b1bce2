import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';
import { daysToKnow, getTimesOfDay } from './offered-times';

const { LOADING, LOADED } = LOADING_STATUS;

const timesOf = (experienceId: string) => {
  const times = hub.flux.store('ExperienceStore').getAvailableTimes();
  return times.experienceId === experienceId ? times.days : undefined;
};

/** Asks for what a guest's day needs to be offered, unless it is there or on its way. */
export function fetchTimes(experience: Experience, date: DateString) {
  for (const day of daysToKnow(experience, date)) {
    const status = timesOf(experience.id)?.[day]?.status;
    if (status !== LOADED && status !== LOADING) void hub.flux.actions.experiences.fetchAvailableTimes(experience.id, day);
  }
}

/** Each host's times on a day as the guest's clock shows them, asked for when the day changes. */
export function useTimesOfDay(experience: Experience, date: DateString | null) {
  const held = useFluxStore(['ExperienceStore'], (flux) => flux.store('ExperienceStore').getAvailableTimes());
  useEffect(() => {
    if (date) fetchTimes(experience, date);
  }, [experience, date]);
  const days = held.experienceId === experience.id ? held.days : undefined;
  return useMemo(() => (date ? getTimesOfDay(experience, days, date) : undefined), [experience, days, date]);
}

/**
 * What the guest has chosen on the page of an experience, and the times of the chosen day on the guest's clock. The group fits
 * the experience.
 */
export function useAvailability(experience: Experience) {
  const { maxPeople } = experience;
  const choice = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getFilters());
  const { date, adults, children } = choice;
  const timesOfDay = useTimesOfDay(experience, date);
  const isTooLarge = adults + children > maxPeople;

  useEffect(() => {
    if (isTooLarge) hub.flux.actions.experiencefilter.setGuests({ nrOfAdults: Math.min(maxPeople, 4), nrOfChildren: 0 });
  }, [isTooLarge, maxPeople]);

  /** The same by its day, as those take it who compare hosts. */
  const availableTimes = useMemo(() => (date && timesOfDay ? { [date]: timesOfDay } : undefined), [date, timesOfDay]);
  return { ...choice, timesOfDay, availableTimes };
}
