/*
 * Checks closedStretches for one Monday block against days on and off it, comparing only offset
 * and size, in hours.
 */
import { expect, test } from 'vitest';
import type { HostingHoursBlock } from 'core/records/portfolio';
import { closedStretches } from './hosting-hours';

/**
 * An empty end stands for a block open until midnight.
 */
const mondays = (from: string, to: string): HostingHoursBlock[] => [{ weekday: { weekday: 'MO' }, from, to }];
const MONDAY = new Date(2027, 0, 4);

// Sizes come in quarters: 09:50 is 590 minutes, 39.33 quarters, so 39 and 9.75 hours; the 849
// minutes left until 23:59 round to 57 quarters, 14.25 hours.
test.each([
  { hours: mondays('09:00', '17:00'), day: MONDAY, closed: [[0, 9], [17, 7]] }, // prettier-ignore
  { hours: mondays('09:00', '09:50'), day: MONDAY, closed: [[0, 9], [9.75, 14.25]] }, // prettier-ignore
  { hours: mondays('00:00', '23:59'), day: MONDAY, closed: [] },
  { hours: mondays('09:00', ''), day: MONDAY, closed: [[0, 9]] },
  { hours: mondays('09:00', '17:00'), day: new Date(2027, 0, 5), closed: [[0, 24]] },
  { hours: [], day: MONDAY, closed: [] },
])('closes what lies outside the hosting hours: $closed', ({ hours, day, closed }) => {
  expect(closedStretches(hours, day).map(({ topOffset, size }) => [topOffset, size])).toEqual(closed);
});
