import { trackEvent } from 'core/analytics/track-event';
import { hub } from 'core/hub';
import { isComingSoon, type LocationSuggestion } from 'modules/places/location-suggestion';
import type { QueryPairs } from './address/search-path-compiler';
import { getSearchRoutePrefix } from './address/search-route-prefix';
import { compileSearchUrl } from './address/search-url';
import { createEmptyFilter } from './catalogue/filter-catalogue';
import { applyDestinationKeyword } from './destination-keywords';
import { getKeywordSearchMode } from './destination-names';
import { isFamilyFriendlyCity } from './family-friendly';
import { GUESTS_AND_DATES } from './remembered-search';
import { findFilter, putFilter, type SearchFilters, type SearchMode } from './search-filters';

/** The search for another place: guests and dates stay, every other filter belonged to the place before. */
export function searchIn(filters: SearchFilters, { city, country, place }: LocationSuggestion): SearchFilters {
  if (!city && !country) return place ? applyDestinationKeyword(place)(filters) : filters;
  const kept = filters.activeFilters.filter(({ uid }) => GUESTS_AND_DATES.some((one) => one === uid));
  return { ...filters, country: country ?? null, city: city ?? null, activeFilters: kept };
}

export const trackKeyword = (type: 'click' | 'submit', keyword: string) =>
  trackEvent(
    { type, subject: 'keyword selected', value: { keyword }, valueString: keyword },
    { action: 'keyword selected in searchbar', label: `selected keyword: ${keyword}`, value: { keyword } },
  );

/** The mode that a search is made in: a sight or region has its own. */
export const modeOf = (filters: SearchFilters, mode: SearchMode) => getKeywordSearchMode(filters) ?? mode;

/** Where the search for a place leads. Families find what is made for them first, where a city has it. */
export function toSearchAddress(filters: SearchFilters, mode: SearchMode, forceOverview: boolean, extraQuery?: QueryPairs) {
  const { country, city, activeFilters } = filters;
  const locations = hub.flux.store('LocationsStore').getApprovedLocations().data;
  const prefix = getSearchRoutePrefix({
    searchMode: modeOf(filters, mode),
    isComingSoon: isComingSoon(locations, { country, city }),
    forceOverview,
    activeFilters,
  });
  if (prefix === 'overview') return `/overview${compileSearchUrl(country, city, 1, [], extraQuery)}`;
  const isFamily = isFamilyFriendlyCity(city) && Number(findFilter(activeFilters, 'children')?.value) > 0;
  const all = isFamily ? putFilter(activeFilters, createEmptyFilter('family-friendly')) : activeFilters;
  return `/${prefix}${compileSearchUrl(country, city, 1, all, extraQuery)}`;
}
