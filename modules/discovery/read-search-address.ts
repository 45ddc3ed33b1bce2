import { SortingType } from 'core/api/search-address';
import type { ApprovedLocation } from 'core/records/location';
import { FILTER_DEFINITIONS } from 'modules/search/catalogue/filter-catalogue';
import { mergeStoredGuestsAndDates } from 'modules/search/guests-and-dates';
import { parseSearchUrl } from 'modules/search/address/parse-search-url';
import type { SearchFilters } from 'modules/search/search-filters';
import { compileSearchUrl, getSearchBasePath } from 'modules/search/address/search-url';

/** What the address of a result page asks for. */
export interface AddressedSearch {
  filters: SearchFilters;
  sorting: SortingType;
  /** The one address of this search, without a language. */
  address: string;
}

const toSorting = (text?: string) => Object.values(SortingType).find((sorting) => sorting === text) ?? SortingType.DEFAULT;

type Stored = Pick<SearchFilters, 'activeFilters'>;
type Places = readonly Pick<ApprovedLocation, 'country' | 'city'>[];

function readOnce(address: string, places: Places, stored: Stored): AddressedSearch | undefined {
  const base = getSearchBasePath(address);
  /** What stands behind the base, from its slash on. */
  const read = (whole: string) =>
    parseSearchUrl(whole.slice(whole.indexOf(base) + base.length - 1), FILTER_DEFINITIONS, places, base);

  let parsed = read(address);
  if (parsed.redirectUrl === '/') return undefined;
  if (parsed.redirectUrl) parsed = read(parsed.redirectUrl);
  const { unrecognizedQueryParams, redirectUrl: _, ...asked } = parsed;
  const filters = mergeStoredGuestsAndDates(asked, stored);
  const { country, city, page = 1, activeFilters } = filters;
  return {
    filters,
    sorting: toSorting(unrecognizedQueryParams.find(([name]) => name === 'sort')?.[1]),
    address: base.slice(0, -1) + compileSearchUrl(country, city, page, activeFilters, unrecognizedQueryParams),
  };
}

/**
 * Reads the address of a result page, path and query, in one step: old and composite forms as well as addresses that leave
 * out the guests and dates of the last search lead to the one address of what they mean. Nothing when they lead home.
 */
export function readSearchAddress(address: string, places: Places, stored: Stored) {
  const search = readOnce(address, places, stored);
  // Read from its own address, the same search is the same to the last detail, and found where it was kept.
  return search && search.address !== address ? readOnce(search.address, places, stored) : search;
}
