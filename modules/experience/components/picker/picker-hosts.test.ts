/*
 * Checks how withAvailability judges one host against a chosen time, in a table of cases.
 */
import { expect, it } from 'vitest';
import type { SortedHost } from 'modules/experience/sort-hosts';
import type { ExperienceHost } from 'core/records/host';
import { withAvailability } from './picker-hosts';

/**
 * The cast suffices because the function reads nothing but the id and copies the rest.
 */
const anna = { id: 'anna' } as SortedHost<ExperienceHost>;

it.each([
  { time: '10:00', own: ['09:00', '10:00'], areTimesKnown: true, is: 'free' },
  { time: '11:00', own: ['09:00', '10:00'], areTimesKnown: true, is: 'away' },
  { time: '10:00', own: undefined, areTimesKnown: true, is: 'away' },
  { time: null, own: ['09:00'], areTimesKnown: true, is: 'neither' }, // a time has yet to be chosen
  { time: null, own: undefined, areTimesKnown: true, is: 'away' },
  { time: '10:00', own: undefined, areTimesKnown: false, is: 'neither' }, // nobody is called busy on a guess
])('at $time, a host with the times $own is $is', ({ time, own, areTimesKnown, is }) => {
  // Without own times the host is left out of the record altogether, which exercises the fallback
  // to an empty list.
  const { isFree, isAway } = withAvailability({ times: own ? { anna: own } : {}, areTimesKnown, time })(anna);
  // Comparing both flags at once makes "neither" mean that both are false.
  expect([isFree, isAway]).toEqual([is === 'free', is === 'away']);
});
