import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { address, withQueryValues } from 'core/http/address';
import { decodeSegment } from 'core/navigation/paths';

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

const SORTING_QUERY_PARAMS: Record<SortingType, { sort?: string; sortorder?: 'asc' | 'desc' }> = {
  default: {},
  popularity: { sort: 'popularity', sortorder: 'desc' },
  priceDesc: { sort: 'price', sortorder: 'desc' },
  priceAsc: { sort: 'price', sortorder: 'asc' },
  rating: { sort: 'rating', sortorder: 'desc' },
  alphabetical: { sort: 'alphabetical', sortorder: 'asc' },
};

export type SearchQuery = Record<string, string | number | readonly string[] | null | undefined>;

/** The experience search with a ready query. */
export const searchAddress = (query: SearchQuery) =>
  withQueryValues(address`/api/v1/experience/searchWithOthers`, { fieldset: 'reactsearch', ...query });

/** One choice that narrows a search: a value, or some of its options. */
interface ChosenFilter {
  uid: string;
  queryName: string;
  searchWithOthersQueryName?: string;
  value?: string | number | null;
  subOptions: readonly { value: string; queryValue?: string }[];
}

/** What is searched for, in which place. */
export interface ChosenFilters {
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

/** As the backend knows a place that an address names. */
export const placeName = (place: string | null) => place && decodeSegment(place.replaceAll('-', ' '));

/** Searches for what the filters say. A single day is searched as a range of one. */
export function filteredSearchAddress({ page = 1, country, city, lang, activeFilters }: ChosenFilters, sorting?: SortingType) {
  const filters = filterQuery(activeFilters);
  return searchAddress({
    page,
    ...filters,
    'location.country': placeName(country),
    'location.city': placeName(city),
    lang,
    pagesize: DEFAULT_PAGE_SIZE,
    'date.to': filters['date.to'] ?? filters['date.from'],
    ...(sorting && SORTING_QUERY_PARAMS[sorting]),
  });
}
