import type { SearchFilter } from '../search-filters';
import { SearchPathCompiler, type QueryPairs } from './search-path-compiler';
import { joinSubcategories, rewriteFilters } from './search-url-rewrites';

/** Experience searches stand under one of two addresses. */
export function getSearchBasePath(path: string, fallback = '/experiences/') {
  if (path.includes('/s/')) return '/s/';
  return path.includes('/experiences/') ? '/experiences/' : fallback;
}

/** Rules call up other rules; a few rounds are enough for any choice. */
const MOST_ROUNDS = 9;

/** A choice as its address holds it, and that address. Old and composite choices are written anew. */
function settle(compile: (filters: readonly SearchFilter[]) => string, activeFilters: readonly SearchFilter[]) {
  let filters = activeFilters.filter(({ value, subOptions }) => value || subOptions.length);
  let address = '';
  for (let round = 0; round < MOST_ROUNDS; round++) {
    filters = rewriteFilters(joinSubcategories(filters));
    const next = compile(filters);
    if (next === address) break;
    address = next;
  }
  return { filters, address };
}

/** The one address of a search, as path and query behind the base path. */
export const compileSearchUrl = (
  country: string | null,
  city: string | null,
  page: number,
  activeFilters: readonly SearchFilter[],
  extraQuery?: QueryPairs,
) => settle((filters) => SearchPathCompiler.compile(country, city, page, filters, extraQuery), activeFilters).address;

/** What is left of a choice once it has gone through an address: some choices rule out others. */
export const settleFilters = (activeFilters: readonly SearchFilter[]) =>
  settle((filters) => SearchPathCompiler.compile(null, null, 1, filters), activeFilters).filters;
