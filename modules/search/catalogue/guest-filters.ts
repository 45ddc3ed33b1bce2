import { Availability, emptied, findFilter, type FilterUid, type SearchFilter } from '../search-filters';
import { named, option } from './named';

export const AVAILABILITIES = [
  option(161, Availability.NOW, 'SearchPage.DateFilter.availabilityNow'),
  option(162, Availability.TODAY, 'SearchPage.DateFilter.availabilityToday'),
  option(163, Availability.TOMORROW, 'SearchPage.DateFilter.availabilityTomorrow'),
];

/** For whom and when: what every search has, and the program knows from its start. The rest of the catalogue comes later. */
export const GUEST_AND_DATE_FILTERS: readonly SearchFilter[] = [
  named({ id: 11, uid: 'adults', queryName: 'adults', subOptions: [], defaultValue: '4' }, 'UserEnvironment.Filters.adults'),
  named({ id: 12, uid: 'children', queryName: 'children', subOptions: [] }, 'UserEnvironment.Filters.children'),
  named({ id: 13, uid: 'date.from', queryName: 'date.from', value: null, subOptions: [] }, 'UserEnvironment.Filters.dateFrom'),
  named({ id: 14, uid: 'date.to', queryName: 'date.to', value: null, subOptions: [] }, 'UserEnvironment.Filters.dateTo'),
];

/** For whom or when: one of these filters with what was chosen. */
export const filled = (uid: FilterUid, value?: SearchFilter['value']): SearchFilter => ({
  ...emptied(findFilter(GUEST_AND_DATE_FILTERS, uid)!),
  value: value === '' ? null : value,
});

export const AVAILABILITY_FILTER: SearchFilter = named(
  { id: 16, uid: 'other.availability.items[]', queryName: 'availability[]', subOptions: AVAILABILITIES },
  'UserEnvironment.Filters.availability',
);
