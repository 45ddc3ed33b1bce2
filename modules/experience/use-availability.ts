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

/**
 * What the guest has chosen on the page of an experience, and the times of the chosen day on the guest's clock. The group fits
 * the experience.
 */
export function useAvailability(experience: Experience) {
  const { id, maxPeople } = experience;
  const choice = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getFilters());
  const held = useFluxStore(['ExperienceStore'], (flux) => flux.store('ExperienceStore').getAvailableTimes());
  const { date, adults, children } = choice;
  const isTooLarge = adults + children > maxPeople;

  useEffect(() => {
    if (date) fetchTimes(experience, date);
  }, [experience, date]);

  useEffect(() => {
    if (isTooLarge) hub.flux.actions.experiencefilter.setGuests({ nrOfAdults: Math.min(maxPeople, 4), nrOfChildren: 0 });
  }, [isTooLarge, maxPeople]);

  const days = held.experienceId === id ? held.days : undefined;
  const timesOfDay = useMemo(() => (date ? getTimesOfDay(experience, days, date) : undefined), [experience, days, date]);
  /** The same by its day, as those take it who compare hosts. */
  const availableTimes = useMemo(() => (date && timesOfDay ? { [date]: timesOfDay } : undefined), [date, timesOfDay]);
  return { ...choice, timesOfDay, availableTimes };
}
