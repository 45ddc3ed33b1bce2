/*
 * Pins down how times of trips are read and written, with and without an offset from UTC.
 */
import { parseISO } from 'date-fns';
import { expect, test, vi } from 'vitest';
import { formatTripTimeRange, getInvitedTripStart, isInvitedTripOver } from './trip-time-range';

test('a call begins at the same moment for everybody, also when clocks change before it', () => {
  const start = getInvitedTripStart({ tripDate: '2027-04-06T19:00', timeZoneOffset: '+01:00' });
  expect(start.toISOString()).toBe('2027-04-06T18:00:00.000Z');
});

// Start and text both use the local clock, so the result doesn't depend on where the test runs.
test.each([
  [{ days: 0, hours: 1, minutes: 30 }, '1.5 hours', '03:00–04:30 (1.5 hours)'],
  [{ days: 2, hours: 0, minutes: 0 }, '2 days', '03:00 (2 days)'],
])('a trip of %j is told with its end, if that is on the same day', (duration, prettyDuration, text) =>
  expect(formatTripTimeRange(parseISO('2027-06-05T03:00'), { duration, prettyDuration })).toBe(text),
);

// Without an offset, 17:00 counts as -12:00, which is 05:00 UTC on the next day; three hours
// later, at 08:00 UTC, the trip is over. With +01:00 it ends at 19:00 UTC.
test.each([
  ['2027-01-17T12:30:00Z', {}, false], // Auckland has long been at the 18th
  ['2027-01-18T08:30:00Z', {}, true],
  ['2027-01-17T18:30:00Z', { timeZoneOffset: '+01:00' }, false],
  ['2027-01-17T19:30:00Z', { timeZoneOffset: '+01:00' }, true],
])('at %s nobody is told too soon that a trip of three hours is over (%j)', (now, clock, isOver) => {
  // The check reads the current time itself, so the clock has to be set.
  vi.useFakeTimers({ now: new Date(now) });
  const trip = { tripDate: '2027-01-17T17:00', duration: { days: 0, hours: 3, minutes: 0 }, ...clock };
  expect(isInvitedTripOver(trip)).toBe(isOver);
  vi.useRealTimers();
});
