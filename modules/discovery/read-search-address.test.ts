/*
 * Checks that addresses of result pages lead to one form each, with remembered guests and dates
 * filled in, and that reading this form again changes nothing. Sorting and addresses that are no
 * search have cases of their own.
 */
import { beforeAll, expect, it } from 'vitest';
import { firstValueFrom } from 'rxjs';
import { Translator } from 'core/i18n/translator';
import { createEmptyFilter } from 'modules/search/catalogue/filter-catalogue';
import type { FilterUid, SearchFilters } from 'modules/search/search-filters';
import { readSearchAddress } from './read-search-address';

// Waits for the first translator, as the texts of filters depend on the language.
beforeAll(() => firstValueFrom(Translator.get()));

/**
 * The only places known here, so 'nowhere' in a case below is dropped from the address.
 */
const places = [
  { country: 'france', city: 'paris' },
  { country: 'italy', city: 'rome' },
  { country: 'spain', city: 'seville' },
];
/**
 * Builds what is remembered from an earlier search; it never has a place of its own.
 */
const stored = (values: Partial<Record<FilterUid, string | number>> = {}): SearchFilters => ({
  country: null,
  city: null,
  activeFilters: Object.entries(values).map(([uid, value]) => ({ ...createEmptyFilter(uid as FilterUid), value })),
});

// What is stored counts only if the address names no guests or dates: with `?adults=3`, the stored
// child and date are left out too. 4 adults and 0 children are not written into the address.
it.each([
  ['/s/france/paris/', {}, '/s/france/paris/'],
  ['/s/', {}, '/s/'],
  ['/s/spain/seville/?from=/s/italy/', {}, '/s/spain/seville/?from=%2Fs%2Fitaly%2F'],
  ['/de/s/france/paris/', { adults: 2 }, '/s/france/paris/?adults=2'],
  ['/s/france/paris/', { adults: 4, children: 0, 'date.from': '2030-05-01' }, '/s/france/paris/?date.from=2030-05-01'],
  ['/s/france/paris/?adults=3', { adults: 2, children: 1, 'date.from': '2030-05-01' }, '/s/france/paris/?adults=3'],
  ['/s/france/nowhere/?utm_campaign=m%C3%BCnchen%26co', {}, '/s/france/?utm_campaign=m%C3%BCnchen%26co'],
  ['/s/italy/rome/3/?sort=priceAsc', {}, '/s/italy/rome/3/?sort=priceAsc'],
  ['/experiences/france/?k=food%20tour&duration%5B%5D=half-day', {}, '/experiences/france/half-day/?k=food+tour'],
])('%s with %j stored is %s', (address, values, expected) => {
  const read = readSearchAddress(address, places, stored(values));
  expect(read?.address).toBe(expected);
  // The address that it leads to means the same and leads nowhere else.
  expect(readSearchAddress(expected, places, stored(values))).toEqual(read);
});

it('takes the order from the address, and the usual one for a word that is none', () => {
  const sorting = (query: string) => readSearchAddress(`/s/italy/${query}`, places, stored())?.sorting;
  expect(['', '?sort=rating', '?sort=best'].map(sorting)).toEqual(['default', 'rating', 'default']);
});

it('leads home from what is no search any more', () => {
  // Undefined is the sign for the caller to go home.
  expect(readSearchAddress('/s/italy/rome/celebration/', places, stored())).toBeUndefined();
});
