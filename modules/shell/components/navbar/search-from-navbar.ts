/*
 * Turns the current filters and search mode into an address, goes there and then reports the
 * search to whichever analytics tracker is in use.
 */
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { modeOf, toSearchAddress } from 'modules/search/choose-location';
import { platformTests } from 'platform/device';

/** Goes to the search that the filters hold since a place was chosen. */
export function searchFromNavbar() {
  const store = hub.flux.store('FiltersStore');
  const filters = store.getFilters();
  const mode = store.getSearchMode();
  // Read before the push below, since the navigation may change it.
  const page = window.currentPageCategory; // from where the search was made
  browserHistory.push(toSearchAddress(filters, mode, window.innerWidth < 768 && platformTests.isWebBuild()));

  // The city wins over the country, and "global" stands in when both are empty: Rome in Italy is
  // reported as "rome".
  const destination = (filters.city || filters.country || 'global').toLowerCase();
  const value = { destination, searchMode: modeOf(filters, mode) };
  const valueString = JSON.stringify(value);
  if (usesNewAnalytics()) NewAnalytics.event({ type: 'click', subject: 'location search list', value, valueString });
  else Analytics.track(page, valueString);
}
