import { GUESTS_AND_DATES } from 'modules/search/remembered-search';
import type { SearchFilters } from 'modules/search/search-filters';

/** Whether anything but the party and the dates was chosen. */
export const hasRefiningFilters = ({ activeFilters }: SearchFilters) =>
  activeFilters.some(
    ({ uid, value, subOptions }) => !GUESTS_AND_DATES.some((one) => one === uid) && (value || subOptions.length),
  );
