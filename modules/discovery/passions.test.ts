/*
 * Checks which passions a place offers for given counts, how their addresses are built, and where
 * long texts are cut.
 */
import { expect, it } from 'vitest';
import { getPassionCategories, shortenPassionText } from './passions';

/**
 * Only the parts that the code reads are filled; each sub-category is counted once.
 */
const counted = (families: number, ...subcategories: string[]) => ({
  is_family_friendly: { buckets: [{ key: 1, doc_count: families }] },
  global: {
    location_filtered: {
      subcategories: { buckets: subcategories.map((key) => ({ key, doc_count: 1 })) },
      transport_mode: { buckets: [] },
      languages: { buckets: [] },
    },
  },
});

it('offers the passions for which there is something, with the search for each', () => {
  const names = (...found: Parameters<typeof counted>) =>
    getPassionCategories('south africa', 'cape town', counted(...found)).map(({ name }) => name);
  expect(names(0)).toEqual([]);
  // The order is that of the list of passions, not of the counts. 'city-highlight-tours' satisfies
  // a need for 'city-tours', which brings both History buffs and Newbies.
  expect(names(3, 'cooking-classes', 'city-highlight-tours')).toEqual(['Foodies', 'Families', 'History buffs', 'Newbies']);
  const [first] = getPassionCategories('south africa', null, counted(0, 'night-tours'));
  expect(first!.url).toBe('/s/south-africa/tours/night-tours/');
});

it.each([
  ['Home Dinners • Local Delicacies • Food Markets • Beer & Wine', 'Home Dinners • Local Delicacies • Food Markets...'],
  ['Boat Rides • Wildlife & Nature • Day Trips', 'Boat Rides • Wildlife & Nature • Day Trips'],
])('%s', (text, short) => expect(shortenPassionText(text)).toBe(short));
