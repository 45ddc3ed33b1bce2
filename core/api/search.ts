/*
 * Turns search questions into backend requests and hands the answers of both kinds of search to
 * the readers in read-search. Experience searches differ only in how their address is built, then
 * share one path through the server test. The overview search builds its address here and goes
 * without that test, while the family-friendly list is left to getExperienceList.
 */
import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { ExperienceSearchResult, OverviewSearchResult } from 'core/records/search';
import { slugify } from 'core/text/slugify';
import { getExperienceList } from './experiences';
import { readOverview, readSearch } from './read-search';
import {
  filteredSearchAddress,
  placeName,
  searchAddress,
  type ChosenFilters,
  type SearchQuery,
  type SortingType,
} from './search-address';
import { withServerTest } from './with-server-test';

/**
 * The `get` is handed over uncalled so that withServerTest can wrap it; the second pair of
 * parentheses starts the request.
 */
const search = (url: string) => withServerTest(apiClient(url).get<ExperienceSearchResult>)().then(readSearch);

/** The experience search with a ready query. */
export const searchWithOthers = (query: SearchQuery) => search(searchAddress(query));

/** Searches for what the filters say. */
export const searchExperiences = (filters: ChosenFilters, sorting?: SortingType) =>
  search(filteredSearchAddress(filters, sorting));

/**
 * The list's name is put together from both slugs: "italy" and "rome" give
 * `family_friendly_italy_rome`.
 */
export const getFamilyFriendlyExperiences = (country: string, city: string, lang: string) =>
  getExperienceList(`family_friendly_${slugify(country)}_${slugify(city)}`, { perPage: 3, lang });

interface OverviewQuestion {
  /**
   * Left out, it becomes null before placeName gets it.
   */
  country?: string | null;
  city?: string | null;
  dateFrom?: string | null;
  dateTo?: string | null;
  lang: string;
}

/** Everything that the overview of a place shows. Places are named as addresses have them. */
export const searchOverview = ({ country = null, city = null, dateFrom, dateTo, lang }: OverviewQuestion) =>
  apiClient(
    withQueryValues(address`/api/v1/overview/search`, {
      'location.country': placeName(country),
      'location.city': placeName(city),
      'date.from': dateFrom,
      'date.to': dateTo,
      lang,
    }),
  )
    .get<OverviewSearchResult>()
    .then(readOverview);
