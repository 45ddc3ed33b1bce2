import { expect, test, vi } from 'vitest';
import { exampleTrip } from '../example-trip';
import { checkoutActions } from './checkout-actions';
import { checkoutReducer, START } from './checkout-reducer';

test('when the answer to a change gets lost, the trip tells whether it was made, and what it costs', async () => {
  let state = START;
  const actions = checkoutActions((action) => {
    state = checkoutReducer(state, action);
  });
  const trip = exampleTrip({ coupon_code: 'summer10', your_price: 103.95, number_of_adults: 3 });
  vi.stubGlobal('fetch', async (_url: string, { method }: RequestInit) =>
    method === 'GET' ? Response.json(trip) : new Response('', { status: 502 }),
  );
  await actions.addCoupon('#Summer10', trip.id);
  await actions.updateGuests(trip.id, 3, 1);
  expect(state.trip.data).toEqual(trip);
  await expect(actions.removeCoupon('summer10', trip.id)).rejects.toMatchObject({ status: 502 });
  await expect(actions.updateGuests(trip.id, 4, 1)).rejects.toMatchObject({ status: 502 });
  expect(state.trip.data?.your_price).toBe(103.95);
});
