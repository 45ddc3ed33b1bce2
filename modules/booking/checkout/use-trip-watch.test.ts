/*
 * Checks the number of people in the address for agents: a family-friendly trip counts its 2
 * adults, any other adds the child and makes 3.
 */
import { expect, test } from 'vitest';
import { exampleTrip } from '../example-trip';
import { agentsAddress } from './use-trip-watch';

test('agents take their booking along, with as many people as pay', () => {
  // The query stands behind a "#", where URL would take it for part of the fragment, so it is cut
  // off at the "?" by hand.
  const persons = (isFamilyFriendly: boolean) =>
    new URLSearchParams(agentsAddress(exampleTrip({ isFamilyFriendly })).split('?')[1]).get('persons');
  expect([persons(true), persons(false)]).toEqual(['2', '3']);
});
