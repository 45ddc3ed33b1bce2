import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { compileSearchUrl } from 'modules/search/search-url';

/** Goes on with the place and the party alone; the partner who brought the guest stays named. */
export function resetFilters() {
  hub.flux.actions.filters.flushFilters();
  const { country, city, activeFilters } = hub.flux.store('FiltersStore').getFilters();
  const company = new URLSearchParams(browserHistory.location.search).get('company');
  const query = company ? [['company', company] as const] : [];
  browserHistory.replace(`/s${compileSearchUrl(country, city, 1, activeFilters, query)}`);
}
