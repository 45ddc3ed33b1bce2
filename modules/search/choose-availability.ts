import { addDays } from 'date-fns';
import { hub } from 'core/hub';
import { toDateString } from 'core/time/days';
import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import { Availability, type SearchFilter } from './search-filters';

const AVAILABILITY = 'other.availability.items[]';

/** Looks for what can be had now, today or tomorrow. Gives the filters to search with. */
export function chooseAvailability(availability: Availability): SearchFilter[] {
  hub.flux.actions.filters.setAvailabilityFilter({ availability });
  const day = addDays(new Date(), availability === Availability.TOMORROW ? 1 : 0);
  return [
    { ...createEmptyFilter(AVAILABILITY), subOptions: [findFilterSubOption(AVAILABILITY, availability)!] },
    createEmptyFilter('date.to'),
    { ...createEmptyFilter('date.from'), value: toDateString(day) },
  ];
}
