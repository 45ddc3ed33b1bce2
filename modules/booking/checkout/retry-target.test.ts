/*
 * Follows a checkout that failed to the address it offers next. A message from the provider
 * outweighs the state of the trip; an offer, or a trip without an experience, leads to the chat
 * with its host, and a trip that was never read still gets a way on.
 */
import { expect, test } from 'vitest';
import { exampleTrip } from '../example-trip';
import { getRetry } from './retry-target';

test.each([
  ['refused by the provider', exampleTrip(), 'No', `/booking/${exampleTrip().id}/`],
  ['an offer', exampleTrip({ status: 'PROPOSAL' }), null, `/messages/${exampleTrip().host_id}/chat/`],
  ['run out', exampleTrip({ status: 'TIMEDOUT' }), null, '/experience/5168d97d/?adults=2&children=1&date=2027-01-20'],
  [
    'an offer without an experience, withdrawn',
    exampleTrip({ status: 'DELETED', experience_id: '' }),
    null,
    `/messages/${exampleTrip().host_id}/chat/`,
  ],
  ['unknown', undefined, null, '/s/'],
])('a checkout that ended as %s leads on', (_end, trip, message, to) =>
  expect(getRetry(exampleTrip().id, trip, message).to).toBe(to),
);
