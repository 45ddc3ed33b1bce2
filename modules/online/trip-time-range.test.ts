import { parseISO } from 'date-fns';
import { expect, test } from 'vitest';
import { formatTripTimeRange, getInvitedTripStart } from './trip-time-range';

test('a call begins at the same moment for everybody, also when clocks change before it', () => {
  const start = getInvitedTripStart({ tripDate: '2027-04-06T19:00', timeZoneOffset: '+01:00' });
  expect(start.toISOString()).toBe('2027-04-06T18:00:00.000Z');
});

test.each([
  [{ days: 0, hours: 1, minutes: 30 }, '1.5 hours', '03:00–04:30 (1.5 hours)'],
  [{ days: 2, hours: 0, minutes: 0 }, '2 days', '03:00 (2 days)'],
])('a trip of %j is told with its end, if that is on the same day', (duration, prettyDuration, text) =>
  expect(formatTripTimeRange(parseISO('2027-06-05T03:00'), { duration, prettyDuration })).toBe(text),
);
