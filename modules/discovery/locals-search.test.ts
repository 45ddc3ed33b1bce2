/*
 * Checks how a search for experiences becomes a search for hosts, and when that search is offered.
 * Both tables start from Rome and add filters one at a time or in pairs.
 */
import { expect, it } from 'vitest';
import { createEmptyFilter, findFilterSubOption } from 'modules/search/catalogue/filter-catalogue';
import type { FilterUid, SearchFilter } from 'modules/search/search-filters';
import { canSearchLocals, toLocalsSearch } from './locals-search';

const chosen = (uid: FilterUid, ...options: string[]): SearchFilter => ({
  ...createEmptyFilter(uid),
  subOptions: options.map((value) => findFilterSubOption(uid, value)!),
});
/**
 * For filters that hold a plain value, such as a number of children or a date, instead of chosen
 * options.
 */
const withValue = (uid: FilterUid, value: string | number): SearchFilter => ({ ...createEmptyFilter(uid), value });
const inRome = (...activeFilters: SearchFilter[]) => ({ country: 'italy', city: 'rome', activeFilters });

// Any children lead to the family-friendly address. Of two languages the first goes into the path
// and gives the name, the second into the query.
it.each([
  [inRome(), '/l/italy/rome/guides/', undefined],
  [inRome(withValue('children', 2)), '/l/italy/rome/guides/family-friendly/', undefined],
  [inRome(chosen('languages.items[]', 'english', 'deutsch')), '/l/italy/rome/guides/english/?languages=deutsch', 'English'],
  [inRome(withValue('date.from', '2030-05-01')), '/l/italy/rome/guides/?date.from=2030-05-01', undefined],
])('%# leads to the hosts who fit', (filters, address, language) => {
  expect(toLocalsSearch(filters)).toMatchObject({ address, language });
});

// A place is required. City tours alone rule the offer out, but adding cooking classes, an
// activity, brings it back.
it.each([
  [inRome(), true],
  [{ ...inRome(), country: null, city: null }, false],
  [inRome(chosen('activityType.activity', 'activities')), false],
  [inRome(chosen('subcategory.items[]', 'city-tours')), false],
  [inRome(chosen('subcategory.items[]', 'city-tours', 'cooking-classes')), true],
])('%# offers them, or not', (filters, isOffered) => expect(canSearchLocals(filters)).toBe(isOffered));
