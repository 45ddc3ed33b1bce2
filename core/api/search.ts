import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import { decodeSegment } from 'core/navigation/paths';
import type { ExperienceSearchResult, OverviewSearchResult } from 'core/records/search';
import { slugify } from 'core/text/slugify';
import { getExperienceList } from './experiences';
import { withServerTest } from './with-server-test';

/** How results can be sorted. The values stand in addresses. */
export const SortingType = {
  DEFAULT: 'default',
  POPULATITY: 'popularity',
  PRICE_DESC: 'priceDesc',
  PRICE_ASC: 'priceAsc',
  RATING: 'rating',
  ALPHABETICAL: 'alphabetical',
} as const;
export type SortingType = (typeof SortingType)[keyof typeof SortingType];

export const SORTING_QUERY_PARAMS: Record<SortingType, { sort?: string; sortorder?: 'asc' | 'desc' }> = {
  default: {},
  popularity: { sort: 'popularity', sortorder: 'desc' },
  priceDesc: { sort: 'price', sortorder: 'desc' },
  priceAsc: { sort: 'price', sortorder: 'asc' },
  rating: { sort: 'rating', sortorder: 'desc' },
  alphabetical: { sort: 'alphabetical', sortorder: 'asc' },
};

type SearchQuery = Record<string, string | number | readonly string[] | null | undefined>;

/** The experience search with a ready query. */
export function searchWithOthers(query: SearchQuery) {
  const url = withQueryValues(address`/api/v1/experience/searchWithOthers`, { fieldset: 'reactsearch', ...query });
  return withServerTest(apiClient(url).get<ExperienceSearchResult>)();
}

/** One choice that narrows a search: a value, or some of its options. */
interface ChosenFilter {
  uid: string;
  queryName: string;
  searchWithOthersQueryName?: string;
  value?: string | number | null;
  subOptions: readonly { value: string; queryValue?: string }[];
}

/** What is searched for, in which place. */
interface ChosenFilters {
  country: string | null;
  city: string | null;
  lang?: string;
  page?: number;
  activeFilters: readonly ChosenFilter[];
}

/** What each chosen filter asks of the backend, which counts tours and activities together as no restriction. */
function filterQuery(activeFilters: readonly ChosenFilter[]) {
  const query: SearchQuery = {};
  for (const { uid, value, subOptions, queryName, searchWithOthersQueryName } of activeFilters) {
    if (uid === 'family-friendly' && value) query['other.familyfriendly'] = 'true';
    else if (value) query[searchWithOthersQueryName ?? queryName] = decodeSegment(String(value));
    else if (subOptions.length && !(uid === 'activityType.activity' && subOptions.length === 2))
      query[uid] = subOptions.map((option) => decodeSegment(option.queryValue ?? option.value));
  }
  return query;
}

const placeName = (place: string | null) => place && decodeSegment(place.replaceAll('-', ' '));

/** Searches for what the filters say. A single day is searched as a range of one. */
export function searchExperiences(
  { page = 1, country, city, lang, activeFilters }: ChosenFilters,
  sorting?: SortingType,
  { pageSize = DEFAULT_PAGE_SIZE } = {},
) {
  const filters = filterQuery(activeFilters);
  return searchWithOthers({
    page,
    ...filters,
    'location.country': placeName(country),
    'location.city': placeName(city),
    lang,
    pagesize: pageSize,
    'date.to': filters['date.to'] ?? filters['date.from'],
    ...(sorting && SORTING_QUERY_PARAMS[sorting]),
  });
}

export const getFamilyFriendlyExperiences = (country: string, city: string, lang: string) =>
  getExperienceList(`family_friendly_${slugify(country)}_${slugify(city)}`, { perPage: 3, lang });

interface OverviewQuestion {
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
  ).get<OverviewSearchResult>();
