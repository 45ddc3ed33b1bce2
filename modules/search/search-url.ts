import { SearchPathCompiler, type QueryPairs } from './search-path-compiler';
import type { SearchFilter } from './search-filters';
import { joinSubcategories, rewriteFilters } from './search-url-rewrites';

/** Experience searches stand under one of two addresses. */
export function getSearchBasePath(path: string, fallback = '/experiences/') {
  if (path.includes('/s/')) return '/s/';
  return path.includes('/experiences/') ? '/experiences/' : fallback;
}

/** Rules call up other rules; a few rounds are enough for any choice. */
const MOST_ROUNDS = 9;

/** The one address of a search, as path and query behind the base path. Old and composite choices are written anew. */
export function compileSearchUrl(
  country: string | null,
  city: string | null,
  page: number,
  activeFilters: readonly SearchFilter[],
  extraQuery?: QueryPairs,
) {
  let filters = activeFilters.filter(({ value, subOptions }) => value || subOptions.length);
  let address = '';
  for (let round = 0; round < MOST_ROUNDS; round++) {
    filters = rewriteFilters(joinSubcategories(filters));
    const next = SearchPathCompiler.compile(country, city, page, filters, extraQuery);
    if (next === address) break;
    address = next;
  }
  return address;
}
