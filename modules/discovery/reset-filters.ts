import { hub } from 'core/hub';
import { applyFilters } from 'modules/search/apply-filters';

/** Goes on with the place and the party alone. */
export function resetFilters() {
  hub.flux.actions.filters.resetDates();
  hub.flux.actions.filters.flushFilters();
  applyFilters({ filtersToAdd: [], replace: true });
}
