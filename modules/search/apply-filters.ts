import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { compileSearchUrl } from './address/search-url';
import { putFilter, type SearchFilter } from './search-filters';

/**
 * Goes to the search with some filters changed: the address is what changes, and the page that it belongs to reads the rest
 * from there. A filter with an empty text and without options is taken away.
 */
export function applyFilters({ filtersToAdd, replace = false }: { filtersToAdd: readonly SearchFilter[]; replace?: boolean }) {
  const { country, city, activeFilters } = hub.flux.store('FiltersStore').getFilters();
  const filters = filtersToAdd
    .reduce(putFilter, structuredClone(activeFilters))
    .filter(({ value, subOptions }) => subOptions.length > 0 || value !== '');
  const { pathname, search } = browserHistory.location;
  const company = new URLSearchParams(search).get('company');
  const base = pathname.includes('/experiences/') ? '/experiences' : '/s';
  const address = base + compileSearchUrl(country, city, 1, filters, company === null ? [] : [['company', company]]);
  browserHistory[replace ? 'replace' : 'push'](address);
}
