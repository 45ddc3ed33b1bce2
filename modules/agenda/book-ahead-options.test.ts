/*
 * Checks which notice is picked for a number of hours, by passing the place that `findOption`
 * returns through `toUnit` and comparing the wording.
 */
import { expect, test } from 'vitest';
import { BOOK_AHEAD_OPTIONS, EXCEPTION_BOOK_AHEAD_OPTIONS, findOption, toUnit } from './book-ahead-options';

test.each([
  { hours: 0.25, label: '30 minutes' },
  { hours: 1, label: '1 hour' },
  { hours: 24, label: '24 hours' },
  { hours: 48, label: '24 hours' },
  { hours: 48, isException: true, label: '2 days' },
  { hours: 168, isException: true, label: '1 week' },
  { hours: 336, isException: true, label: '2 weeks' },
  { hours: 168, isException: true, maximum: 100, label: '4 days' },
  { hours: 168, isException: true, maximum: 0, label: '1 week' },
  { hours: 3, isException: true, maximum: 0.25, label: '30 minutes' },
])('a notice of $hours hours is called $label', ({ hours, isException, maximum, label }) => {
  const options = isException ? EXCEPTION_BOOK_AHEAD_OPTIONS : BOOK_AHEAD_OPTIONS;
  // With 168 hours and a maximum of 100, the options end at 96, so the last one gives "4 days". A
  // maximum of 0 sets no limit.
  const { offered, place } = findOption(options, hours, maximum);
  const { value, unit } = toUnit(offered[place]!.hours);
  expect(`${value} ${unit}`).toBe(label);
});
