import { hub } from 'core/hub';
import { findFilter } from 'modules/search/search-filters';
import { placePath, type OverviewPlace } from 'modules/homescreen/overview';

/** The hosts of a place, for the day that the guest has chosen. */
export function guidesPath(place: OverviewPlace) {
  const from = findFilter(hub.flux.store('FiltersStore').getFilters().activeFilters, 'date.from')?.value;
  return `/l${placePath(place)}${place.country ? 'guides/' : ''}${from ? `?date.from=${from}` : ''}`;
}
