/*
 * Runs the selection functions on small selections and compares the plain values that result. The
 * table covers how a category and its parts replace each other, the next test the keyword text,
 * and the last one the difference between two selections.
 */
import { expect, test } from 'vitest';
import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import {
  addKeyword,
  changesFor,
  isSameSelection,
  keywordsOf,
  removeKeyword,
  toggleCategory,
  toggleOption,
  toggleSubcategory,
  toggleValue,
  type Selection,
} from './more-filters-selection';
import type { FilterUid } from './search-filters';

const PARTS = ['food-tours', 'night-tours', 'day-trips'];

const chosen = (options: Partial<Record<FilterUid, string[]>>): Selection =>
  (Object.keys(options) as FilterUid[]).map((uid) => ({
    ...createEmptyFilter(uid),
    subOptions: options[uid]!.map((value) => findFilterSubOption(uid, value)!),
  }));
/**
 * Sorted, so that expectations don't depend on the order in which options were chosen.
 */
const values = (selection: Selection) => selection.flatMap(({ subOptions }) => subOptions.map(({ value }) => value)).sort();

// With food-tours and day-trips chosen, night-tours completes PARTS, so the three give way to
// 'tours' while workshops, no part of it, stays. Taking night-tours from the whole goes the other
// way and leaves the other two parts.
test.each<[string, Selection, string[]]>([
  ['a part', toggleSubcategory([], 'tours', 'food-tours', PARTS), ['food-tours']],
  [
    'the last missing part',
    toggleSubcategory(chosen({ 'subcategory.items[]': ['food-tours', 'day-trips', 'workshops'] }), 'tours', 'night-tours', PARTS),
    ['tours', 'workshops'],
  ],
  [
    'a part of the whole',
    toggleSubcategory(chosen({ 'activityType.activity': ['tours', 'activities'] }), 'tours', 'night-tours', PARTS),
    ['activities', 'day-trips', 'food-tours'],
  ],
  ['the whole', toggleCategory(chosen({ 'subcategory.items[]': ['food-tours'] }), 'tours', PARTS), ['tours']],
  ['the whole again', toggleCategory(chosen({ 'activityType.activity': ['tours'] }), 'tours', PARTS), []],
])('choosing %s leaves %#', (_choice, selection, expected) => {
  expect(values(selection)).toEqual(expected);
});

test('keywords are words of one text', () => {
  const selection = addKeyword(addKeyword([], 'Cart'), 'old  Art');
  expect(keywordsOf(selection)).toEqual(['cart', 'old', 'art']);
  // Removal compares whole words, so 'cart' survives although it contains 'art'.
  expect(keywordsOf(removeKeyword(selection, 'art'))).toEqual(['cart', 'old']);
  // 'car' lies within the text 'cart old art', so the selection comes back as it was.
  expect(keywordsOf(addKeyword(selection, 'car'))).toEqual(['cart', 'old', 'art']);
  expect(removeKeyword(addKeyword([], 'art'), 'art')).toEqual([]);
});

test('what was taken back is taken from the search, and what was put back is no change', () => {
  const family = createEmptyFilter('family-friendly');
  const before = toggleValue(chosen({ 'price.items[]': ['cheap'] }), family);
  const after = toggleOption(toggleValue(before, family), 'price.items[]', 'luxury');
  // The price filter comes with both options, cheap and luxury, not just the new one; the removed
  // filter comes with an empty value.
  expect(changesFor(before, after).map(({ uid, value, subOptions }) => [uid, value, subOptions.length])).toEqual([
    ['price.items[]', undefined, 2],
    ['family-friendly', '', 0],
  ]);
  expect(isSameSelection(before, after)).toBe(false);
  expect(isSameSelection(before, toggleOption(toggleValue(after, family), 'price.items[]', 'luxury'))).toBe(true);
});
