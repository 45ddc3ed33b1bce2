import { useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';

const { LOADING, LOADED } = LOADING_STATUS;

const timesOf = (experienceId: string) => {
  const times = hub.flux.store('ExperienceStore').getAvailableTimes();
  return times.experienceId === experienceId ? times.days : undefined;
};

/** Asks for the starting times of a day, unless they are there or on their way. */
export function fetchTimes(experienceId: string, date: DateString) {
  const status = timesOf(experienceId)?.[date]?.status;
  if (status !== LOADED && status !== LOADING) void hub.flux.actions.experiences.fetchAvailableTimes(experienceId, date);
}

/** What the guest has chosen on the page of an experience, and the times of the chosen day. The group fits the experience. */
export function useAvailability({ id, maxPeople }: Pick<Experience, 'id' | 'maxPeople'>) {
  const choice = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getFilters());
  useFluxStore(['ExperienceStore'], (flux) => flux.store('ExperienceStore').getAvailableTimes());
  const { date, adults, children } = choice;
  const isTooLarge = adults + children > maxPeople;

  useEffect(() => {
    if (date) fetchTimes(id, date);
  }, [id, date]);

  useEffect(() => {
    if (isTooLarge) hub.flux.actions.experiencefilter.setGuests({ nrOfAdults: Math.min(maxPeople, 4), nrOfChildren: 0 });
  }, [isTooLarge, maxPeople]);

  return { ...choice, availableTimes: timesOf(id) };
}
