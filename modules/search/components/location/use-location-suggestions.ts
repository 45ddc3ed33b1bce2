/*
 * Supplies the two lists of the location panel in the shape of a Load, so that both can be drawn
 * by the same component. One hook searches the approved locations, and sometimes the destination
 * names, for a typed text; the other offers recent searches or, failing those, the top
 * destinations. The first also reports texts that find nothing, and the second starts the fetch
 * that it depends on.
 */
import { useEffect, useMemo } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';
import { createLocationSearch } from 'modules/places/location-search';
import { isComingSoon, type LocationSuggestion } from 'modules/places/location-suggestion';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { platformTests } from 'platform/device';
import { DESTINATION_NAMES } from 'modules/search/destination-names';
import { searchStore } from 'modules/search/search-flux';
import { SearchMode } from 'modules/search/search-filters';

/**
 * One shared array, because a new one on each render would make useMemo build the search again.
 */
const NO_NAMES: readonly string[] = [];

interface Suggestions extends Load<LocationSuggestion[]> {
  /** Finds at once what another text may mean: the list may be a letter behind the field. */
  search: (text: string) => LocationSuggestion[];
}

/** The places that a typed text may mean, best first. Sights and regions are for experiences on the web only. */
export function useLocationSuggestions(text: string): Suggestions {
  const { data: locations, status, retry } = useApprovedLocations();
  const mode = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getSearchMode());
  const names = mode !== SearchMode.LOCALS && platformTests.isWebBuild() ? DESTINATION_NAMES : NO_NAMES;
  // Kept apart from the memo below: typing a letter runs the search again but doesn't rebuild it.
  // That happens when the locations or the names change, for instance with the mode.
  const search = useMemo(() => createLocationSearch(locations, names), [locations, names]);
  const suggestions = useMemo(() => search(text), [search, text]);

  // Texts of one or two letters don't count, nor does anything typed before there are locations,
  // when every text would find nothing.
  const isUnknown = text.length > 2 && locations.length > 0 && suggestions.length === 0;
  useEffect(() => {
    if (!isUnknown) return;
    // Each further letter clears the timer, so a name typed without a pause of half a second is
    // reported once rather than letter by letter.
    const pause = setTimeout(() => Analytics.track('Search page', 'City not found', { city: text }), 500);
    return () => clearTimeout(pause);
  }, [isUnknown, text]);
  return { status, data: suggestions, retry, search };
}

const fetchTopDestinations = () => void hub.flux.actions.locations.fetchTopDestinations();

/** What is offered before anything is typed: the last searches on this device, or else the most popular destinations. */
export function useUsualPlaces(): { isRecent: boolean; load: Load<LocationSuggestion[]> } {
  const { data: locations } = useApprovedLocations();
  const recent = useLateStore(searchStore, (store) => store.getRecentSearches());
  const popular = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getTopDestinations());
  const isRecent = recent.length > 0;
  // The store is read when the effect runs instead of being a dependency, so a change of the
  // load's status doesn't start another fetch. The timer puts the fetch in a later task, and the
  // cleanup cancels it if the panel goes or recent searches turn up first.
  useEffect(() => {
    if (isRecent || hub.flux.store('LocationsStore').getTopDestinations().status === LOADING_STATUS.LOADED) return;
    const soon = setTimeout(fetchTopDestinations);
    return () => clearTimeout(soon);
  }, [isRecent]);

  const places = isRecent ? recent : popular.data.map(({ location }) => location);
  // Both sources are brought to lower case, the form in which the filters hold places. The city
  // may be missing, the country may not.
  const data = places.map(({ city, country }) => {
    const place = { city: city?.toLowerCase(), country: country.toLowerCase() };
    return { ...place, isComingSoon: isComingSoon(locations, place) };
  });
  // Recent searches count as loaded whatever the state of the popular ones, which may never have
  // been fetched.
  return { isRecent, load: { status: isRecent ? LOADING_STATUS.LOADED : popular.status, data, retry: fetchTopDestinations } };
}
