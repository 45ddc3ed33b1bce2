// @vitest-environment node
import { expect, test } from 'vitest';
import { findOffer } from '../market/market';
import { createTrips, GIULIA } from './seed';

test('hosts lead one tour at a time, at an hour when it is offered', () => {
  // The statuses that take up the host's time, together with the trips that are over.
  const led = createTrips().filter(({ status }) => ['CONFIRMED', 'UNCONFIRMED', 'PAIDPROPOSAL', 'COMPLETED'].includes(status));
  const days = led.filter(({ hostId }) => hostId === GIULIA).map(({ start }) => start.slice(0, 10));
  // Offers are left out, since their hour is agreed freely and needn't be among the starting
  // times.
  const odd = led.filter(({ experienceId, start, offer }) => {
    const experience = findOffer(experienceId ?? '')?.experience;
    return !offer && !experience?.lists.starting_times.includes(start.slice(11));
  });
  // Comparing the list itself makes a failure name the trips and their hours.
  expect(odd.map(({ id, start }) => `${id} ${start}`)).toEqual([]);
  // Only today there are two, with an afternoon between them.
  expect(days.length - new Set(days).size).toBe(1);
});
