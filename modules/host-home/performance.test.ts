/*
 * Pins down how a host's figures are judged, singly and together, and how the time since a first
 * trip is worded.
 */
import { expect, it } from 'vitest';
import { isStatOnTarget, verdictOn } from './performance';
import { getTimeAsHost } from './time-as-host';

// Bounds are exclusive, so 9 against 9 fails. A lower bound decides alone: 50 passes in spite of
// an upper bound of 10. A lower bound of null counts as 0, and without bounds the comparison is
// with NaN, which is false.
it.each([
  [{ score: 9.1, lowerBound: 9 }, true],
  [{ score: 9, lowerBound: 9 }, false],
  [{ score: 24, upperBound: 24 }, false],
  [{ score: 23, upperBound: 24 }, true],
  [{ score: 50, lowerBound: 9, upperBound: 10 }, true],
  [{ score: 9, lowerBound: null }, true],
  [{ score: 1 }, false],
])('%o is on target: %s', (figures, isOnTarget) => {
  expect(isStatOnTarget([{ id: 'review_score', ...figures }], 'review_score')).toBe(isOnTarget);
});

it('judges several figures together, once they are there', () => {
  const figures = [
    { id: 'response_time', score: 30, upperBound: 24 },
    { id: 'cancels_transfers', score: 0, upperBound: 2 },
  ] as const;
  expect(verdictOn(undefined, 'response_time')).toBeUndefined();
  expect(verdictOn(figures, 'cancels_transfers', 'review_score')).toBeUndefined();
  expect(verdictOn([{ id: 'review_score', lowerBound: 9 }], 'review_score')).toBeUndefined();
  expect(verdictOn(figures, 'cancels_transfers')).toBe('good');
  // One miss is enough: 0 is below 2, but 30 isn't below 24.
  expect(verdictOn(figures, 'response_time', 'cancels_transfers')).toBe('warning');
});

it.each([
  ['2025-01-01T10:00:00', '2027-01-02T10:00', '2 years 1 day'],
  ['2026-12-31T10:00:00', '2027-01-02T10:00', '2 days'],
  ['2027-01-02T08:00:00', '2027-01-02T10:00', ''],
])('counts the time since %s', (first, now, text) => {
  expect(getTimeAsHost(first, new Date(now).getTime())).toBe(text);
});
