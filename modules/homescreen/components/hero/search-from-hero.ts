import { trackEvent } from 'core/analytics/track-event';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { withoutSecrets } from 'core/navigation/secrets';
import { toSearchAddress } from 'modules/search/choose-location';
import { SearchMode } from 'modules/search/search-filters';

/** What came with the address, such as the name of a campaign, goes on to the results. */
const extraQuery = () =>
  [...new URLSearchParams(withoutSecrets(browserHistory.location.search))].filter(([name]) => name !== 'noHostRedirect');

/** Goes to what the filters hold. Hosts can't be looked for everywhere at once. */
export function searchFromHero() {
  const store = hub.flux.store('FiltersStore');
  const filters = store.getFilters();
  const mode = store.getSearchMode();
  const { country, city } = filters;

  const value = { destination: (city || country || 'global').toLowerCase(), mode };
  const valueString = JSON.stringify(value);
  const id = 'homepage hero';
  const event = { type: 'submit', subject: 'location search input', value, id, valueString } as const;
  trackEvent(event, { action: 'Filter destination', label: valueString });

  if (mode === SearchMode.LOCALS && !country && !city) return;
  browserHistory.push(toSearchAddress(filters, mode, window.innerWidth < 768, extraQuery()));
}
