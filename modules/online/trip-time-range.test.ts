import { format } from 'date-fns';
import { expect, test, vi } from 'vitest';
import { formatTripTimeRange, getInvitedTripStart } from './trip-time-range';

vi.mock('modules/experience/timezone-offsets', async (original) => ({
  ...(await original<typeof import('modules/experience/timezone-offsets')>()),
  getGuestOffset: () => '-05:00',
}));

test.each([
  ['+01:00', { days: 0, hours: 2, minutes: 0 }, '2 hours', '4 June 21:00–23:00 (2 hours)'],
  // On the clock of the place where it happens
  [undefined, { days: 0, hours: 1, minutes: 30 }, '1.5 hours', '5 June 03:00–04:30 (1.5 hours)'],
  [undefined, { days: 2, hours: 0, minutes: 0 }, '2 days', '5 June 03:00 (2 days)'],
])('a trip at 03:00 %s is told on the clock of whoever is invited', (timeZoneOffset, duration, prettyDuration, text) => {
  const start = getInvitedTripStart({ tripDate: '2027-06-05T03:00', timeZoneOffset });
  expect(`${format(start, 'd MMMM')} ${formatTripTimeRange(start, { duration, prettyDuration })}`).toBe(text);
});
