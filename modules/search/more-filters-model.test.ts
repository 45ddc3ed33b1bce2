/*
 * Checks how facet counts decide which options the model offers, that equal counts share one
 * model, and one entry of the catalogue.
 */
import { expect, test, vi } from 'vitest';
import type { SearchFacets } from 'core/records/search';
import { FILTER_DEFINITIONS } from './catalogue/filter-catalogue';
import { getMoreFiltersModel } from './more-filters-model';

const facet = (...keys: string[]) => ({ buckets: keys.map((key) => ({ key, doc_count: 1 })) });
const counts = (...subcategories: string[]): Pick<SearchFacets, 'global'> => ({
  global: {
    location_filtered: {
      subcategories: facet(...subcategories),
      transport_mode: facet('walkingtour', 'car'),
      languages: facet(),
    },
  },
});

test('offers what the place has, and the same object for the same counts', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const model = getMoreFiltersModel(counts('workshops', 'other', 'city-highlight-tours', 'food-tours'))!;
  const values = (options: { value: string }[]) => options.map(({ value }) => value);
  // The order is the catalogue's, not that of the buckets. 'city-tours' is no key here, so it gets
  // in through its queryValue, as 'walking' does below.
  expect(values(model.toursSubcategoriesFilters)).toEqual(['food-tours', 'city-tours']);
  expect(values(model.activitiesSubcategoriesFilters)).toEqual(['workshops']);
  expect(values(model.transportModeSubOptions)).toEqual(['walking', 'car']);
  // This is a fresh counts object with equal content: toBe holds because models are looked up by
  // serialized counts, not by reference.
  expect(getMoreFiltersModel(counts('workshops', 'other', 'city-highlight-tours', 'food-tours'))).toBe(model);
  expect(getMoreFiltersModel(undefined)).toBeUndefined();
});

test('landing pages take the place of built-in tags', () => {
  const tags = FILTER_DEFINITIONS[2]!.subOptions;
  expect(tags).toHaveLength(136);
  // Exactly one tag may have this value; a second one left beside it would add its id to the list.
  expect(tags.filter(({ value }) => value === 'le-marais-tours').map(({ id }) => id)).toEqual([7811]);
});
