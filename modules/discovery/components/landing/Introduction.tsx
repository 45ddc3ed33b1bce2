/*
 * Decides what goes above the results, from the filters, the result and the address. A greeting
 * comes first if the page calls for one, then either the family section or the top results. Below
 * that, a country without a city offers its cities, and a city with enough results offers
 * interests. The party's details are passed on untouched to the top results.
 */
import { lazy } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { DEFAULT_PAGE_SIZE, IFRAME_EXPERIENCE_ID_PARAM } from 'core/constants/search';
import { useLocation } from 'core/navigation/router';
import { isFamilySearch } from 'modules/discovery/is-family-search';
import { isGreeted, isOnExperiencesUrl } from 'modules/discovery/is-greeted';
import { getSeaHeaderTitle } from 'modules/discovery/landing-title';
import { hasRefiningFilters } from 'modules/discovery/refining-filters';
import type { Party } from 'modules/experience/use-price-per-person';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import { PassionCategoriesSection } from '../passions/PassionCategoriesSection';
import { TopResults } from '../top/TopResults';
import { SeaHeader } from './SeaHeader';

/** What few searches show is fetched for those alone; the whole page waits for it, so that nothing is pushed down. */
const FamilyFriendlySection = lazy(() => importWithRetry(() => import('../families/FamilyFriendlySection')));
/**
 * Lazy components have to be created here, outside the component: created during a render they
 * would be new types each time, and React would mount them afresh.
 */
const CountryCities = lazy(() => importWithRetry(() => import('../places/CountryCities')));
const FocusedTopResults = lazy(() => importWithRetry(() => import('../top/FocusedTopResults')));

interface Props extends Party {
  result: SearchResult;
  filters: SearchFilters;
}

/** What stands above the results: a greeting, the best of them, and ways to narrow the search. */
export function Introduction({ result, filters, ...party }: Props) {
  const location = useLocation();
  const query = new URLSearchParams(location.search);
  const { country, city, activeFilters } = filters;
  const { pages, maxResults = 0, seapage } = result;
  // Undefined when no page is loaded, hence the optional chaining below.
  const firstPage = pages[0];

  const isFamily = isFamilySearch(filters);
  // The mere presence of the parameter counts, even with an empty value.
  const Top = query.has(IFRAME_EXPERIENCE_ID_PARAM) ? FocusedTopResults : TopResults;
  const categories = findFilter(activeFilters, 'activityType.activity')?.subOptions ?? [];
  // Refining filters normally hide the interests, but a search for tours is still wide enough for
  // them. This is only one condition: a city and at least DEFAULT_PAGE_SIZE results are needed as
  // well.
  const isOpenForInterests = !hasRefiningFilters(filters) || categories.some(({ value }) => value === 'tours');
  return (
    <>
      {isGreeted(result, filters, location) && (
        <SeaHeader
          content={seapage}
          title={getSeaHeaderTitle(result, location)}
          isOnExperiencesUrl={isOnExperiencesUrl(location)}
        />
      )}
      {isFamily ? <FamilyFriendlySection /> : <Top result={result} filters={filters} {...party} />}
      {country && !city && <CountryCities country={country} show={!!firstPage?.data.length} result={result} />}
      {country && city && maxResults >= DEFAULT_PAGE_SIZE && isOpenForInterests && (
        <PassionCategoriesSection country={country} city={city} aggregations={firstPage?.aggregations} />
      )}
    </>
  );
}
