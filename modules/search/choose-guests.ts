import { hub } from 'core/hub';
import { createEmptyFilter, getFilterDefinition } from './catalogue/filter-catalogue';
import { isFamilyFriendlyCity } from './family-friendly';
import type { SearchFilter } from './search-filters';

/**
 * Keeps the size of a party, for the pages of experiences too. Gives the filters to search with: who brings the first child
 * to a city that has something for families sees that first. A party that was chosen stands in the address, the usual one too.
 */
export function chooseGuests(guests: { nrOfAdults: number; nrOfChildren: number }): SearchFilter[] {
  const store = hub.flux.store('FiltersStore');
  const isNewFamily = store.getChildren() === 0 && guests.nrOfChildren > 0 && isFamilyFriendlyCity(store.getFilters().city);
  hub.flux.actions.filters.setGuests(guests);
  hub.flux.actions.experiencefilter.setGuests(guests);
  return [
    { ...createEmptyFilter('adults'), value: guests.nrOfAdults, defaultValue: undefined },
    { ...createEmptyFilter('children'), value: guests.nrOfChildren },
    ...(isNewFamily ? [getFilterDefinition('family-friendly')] : []),
  ];
}
