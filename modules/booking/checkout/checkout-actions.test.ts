import { beforeEach, expect, test, vi } from 'vitest';
import { exampleTrip } from '../example-trip';
import { checkoutActions } from './checkout-actions';
import { checkoutReducer, START } from './checkout-reducer';

let state = START;
let actions: ReturnType<typeof checkoutActions>;
beforeEach(() => {
  state = START;
  actions = checkoutActions((action) => {
    state = checkoutReducer(state, action);
  });
});

test('when the answer to a change gets lost, the trip tells whether it was made, and what it costs', async () => {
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

test('nobody pays for anything but the trip that they have seen', async () => {
  const seen = exampleTrip();
  let trip = seen;
  const payments: string[] = [];
  vi.stubGlobal('fetch', async (url: string, { method }: RequestInit) => {
    if (url.includes('/coupon/')) trip = { ...trip, coupon_code: 'summer10', required_payment: 40 };
    if (!url.includes('/payment/')) return Response.json(trip);
    payments.push(`${method} ${trip.required_payment}`);
    return Response.json({ responseUrl: `/confirmation/${trip.id}/` });
  });
  const press = () => actions.payWithCreditCard(state.trip.data ?? seen, 'sealed');

  trip = { ...seen, trip_date: '2027-01-21T15:00' }; // the host has changed the offer
  await press();
  expect(state).toMatchObject({ payment: { hasTripChanged: true }, trip: { data: trip } });

  const coupon = actions.addCoupon('summer10', trip.id);
  await press(); // too early
  await coupon;
  expect(state.trip.data?.required_payment).toBe(40);
  expect(payments).toEqual([]);

  await press();
  expect(payments).toEqual(['POST 40']);
});
