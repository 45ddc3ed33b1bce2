/*
 * Checks a round trip: a name is turned into filters, and the name and search mode must be
 * readable from those filters alone. The rows cover a sight with a tag option, a sight without
 * one, and a region that has no city.
 */
import { expect, test, vi } from 'vitest';
import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import { applyDestinationKeyword } from './destination-keywords';
import { findDestinationKeyword, getKeywordSearchMode } from './destination-names';
import { SearchMode, type SearchFilters } from './search-filters';

test.each([
  ['Colosseum', 'rome', 'private-colosseum-tours', SearchMode.LANDING_PAGE],
  ['Evora', 'lisbon', 'evora', SearchMode.LANDING_PAGE], // a sight whose tag no option has
  ['Tuscany', null, 'Tuscany', SearchMode.EXPERIENCES],
])('%s is searched for as what it is, and recognised again', (name, city, text, mode) => {
  vi.spyOn(console, 'error').mockReturnValue();
  // A filter that is neither guests nor dates, so it must be gone afterwards.
  const price = { ...createEmptyFilter('price.items[]'), subOptions: [findFilterSubOption('price.items[]', 'cheap')!] };
  const before: SearchFilters = {
    country: 'france',
    city: 'paris',
    activeFilters: [{ ...createEmptyFilter('adults'), value: 2 }, price],
  };
  const filters = applyDestinationKeyword(name)(before);
  expect(filters.city).toBe(city);
  // The number of adults survives and the price doesn't. A keyword filter holds its text in value,
  // a tag filter in its first option, so both are read here.
  expect(filters.activeFilters.map(({ value, subOptions }) => value ?? subOptions[0]?.value)).toEqual([2, text]);
  expect([findDestinationKeyword(filters), getKeywordSearchMode(filters)]).toEqual([name, mode]);
});
