/*
 * Checks the minute at which a trip ends, with the clock set by hand.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { isTripOver } from './trip-end';

afterEach(() => void vi.useRealTimers());

// 10:00 plus 3:30 is 13:30, a minute that still belongs to the trip.
it.each([
  { now: '2024-05-01T13:30', isOver: false },
  { now: '2024-05-01T13:31', isOver: true },
])('at $now a trip from 10:00 is over: $isOver', ({ now, isOver }) => {
  vi.useFakeTimers({ now: new Date(now) });
  expect(isTripOver({ trip_date: '2024-05-01T10:00', tripDuration: { days: 0, hours: 3, minutes: 30 } })).toBe(isOver);
});
