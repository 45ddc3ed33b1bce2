import { useFluxStore } from 'core/store/bindings';
import { findFilter } from './search-filters';

/** The search that is shown, for every view that follows it. */
export function useAppliedFilters() {
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  const mode = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getSearchMode());
  const locations = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getApprovedLocations().data);
  const { activeFilters, country, city } = filters;
  return {
    filters,
    adults: findFilter(activeFilters, 'adults'),
    children: findFilter(activeFilters, 'children'),
    mode,
    /** Chosen, but not open yet. */
    isComingSoonCity: locations.some((place) => place.isComingSoon && place.city === city && place.country === country),
  };
}
