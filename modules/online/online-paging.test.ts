/*
 * Runs one table of lists through the slicing and both questions about further results, all pure
 * functions, so that a change to a limit shows up in each of them.
 */
import { expect, test } from 'vitest';
import type { Experience } from 'core/records/experience';
import { canFetchMore, hasMoreToShow, splitTopResults, STEP } from './online-paging';

// In the row with 30 held, 12 + 12 isn't above 30, so nothing is asked for; 12 < 40 - 3 still
// offers more.
test.each([
  // category, in all, held, shown → top picks, in the list, asks for more, offers more
  [undefined, 3, 3, STEP, 0, 3, false, false],
  [undefined, 4, 4, STEP, 3, 1, false, false],
  [undefined, 15, 15, STEP, 3, 12, false, false],
  [undefined, 40, 15, STEP, 3, 12, true, true],
  [undefined, 40, 30, STEP, 3, 12, false, true],
  [undefined, 40, 40, 48, 3, 37, false, false],
  ['history-tales', 15, 15, STEP, 0, 12, false, true],
  ['cooking-class', 16, 15, STEP, 0, 12, true, true],
])('the list of %s with %i experiences, of which %i are held and %i may show', (category, total, count, length, ...expected) => {
  const held = Array.from({ length: count }, (_, at) => ({ id: String(at) }) as Experience);
  // A page that isn't full counts as one too: 3 held make 1 page, 40 make 3.
  const list = { categoryOrTag: category, total, held, pages: Math.ceil(count / 15), length };
  const split = splitTopResults(list);
  expect([split.topResults.length, split.experiences.length, canFetchMore(list), hasMoreToShow(list)]).toEqual(expected);
});
