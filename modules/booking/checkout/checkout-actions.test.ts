/*
 * Runs the checkout's actions against a stubbed `fetch` and reads the state they leave behind. The
 * cases cover answers that get lost, trips and offers that change before they are paid for, and
 * presses that come too early or twice. What counts in the end is the list of payments that
 * reached the backend.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Booking } from 'core/records/booking';
import type { Trip } from 'core/records/trip';
import { exampleBooking } from '../example-booking';
import { exampleTrip } from '../example-trip';
import { createCheckout } from './use-checkout';

let { actions, read } = createCheckout();
// The actions keep the agreed trip and a pending change in their closure, so each test needs a
// checkout of its own.
beforeEach(() => {
  ({ actions, read } = createCheckout());
});

test('when the answer to a change gets lost, the trip tells whether it was made, and what it costs', async () => {
  const trip = exampleTrip({ coupon_code: 'summer10', your_price: 103.95, number_of_adults: 3 });
  // Reading works while every change gets a 502, which leaves open whether it was made.
  vi.stubGlobal('fetch', async (_url: string, { method }: RequestInit) =>
    method === 'GET' ? Response.json(trip) : new Response('', { status: 502 }),
  );
  await actions.addCoupon('#Summer10', trip.id);
  await actions.updateGuests(trip.id, 3, 1);
  expect(read().trip.data).toEqual(trip);
  // The trip still has the coupon, so the removal wasn't made and the first failure comes through.
  await expect(actions.removeCoupon('summer10', trip.id)).rejects.toMatchObject({ status: 502 });
  await expect(actions.updateGuests(trip.id, 4, 1)).rejects.toMatchObject({ cause: { status: 502 } });
  expect(read().trip.data?.your_price).toBe(103.95);
});

/** A backend whose trip can be changed, with the payments that it has been asked for. */
function serve(trip: Trip, offer: Booking = exampleBooking()) {
  const backend = { trip, offer, payments: [] as string[] };
  vi.stubGlobal('fetch', async (url: string, { method }: RequestInit) => {
    if (url.includes('/coupon/')) backend.trip = { ...backend.trip, coupon_code: 'summer10', required_payment: 40 };
    if (url.includes('/api/v3/booking/')) return Response.json({ data: backend.offer });
    if (!url.includes('/payment/')) return Response.json(backend.trip);
    // Notes the price as the backend has it at that moment, which shows what a guest would really
    // pay.
    backend.payments.push(`${method} ${backend.trip.required_payment}`);
    return Response.json({ responseUrl: `/confirmation/${trip.id}/` });
  });
  return backend;
}

test('nobody pays for anything but the trip that they have seen, nor twice', async () => {
  const seen = exampleTrip();
  const backend = serve(seen);
  const press = () => actions.payWithCreditCard(read().trip.data ?? seen, 'sealed');

  backend.trip = { ...seen, trip_date: '2027-01-21T15:00' }; // in another window
  // Nothing was fetched before, so the trip handed in counts as agreed. This press finds another
  // start, and the trip it found becomes the agreed one.
  await press();
  expect(read()).toMatchObject({ payment: { phase: 'failed', changes: ['start'] }, trip: { data: backend.trip } });

  const coupon = actions.addCoupon('summer10', seen.id);
  await press(); // too early
  await coupon;
  expect(read().trip.data?.required_payment).toBe(40);
  expect(backend.payments).toEqual([]);

  // The first press sets "checking" before it waits for anything, so the second finds a payment
  // under way and returns.
  await Promise.all([press(), press()]);
  expect(backend.payments).toEqual(['POST 40']);
});

test('an offer is paid for as it stood when its guest came, or after another press', async () => {
  const seen = exampleTrip({ status: 'PROPOSAL', source_type: 'webPO' });
  const backend = serve(seen);
  // The second question overtakes the first, whose answer then neither reaches the state nor
  // counts as agreed.
  await Promise.all([actions.fetchTrip(seen.id), actions.comeBack(seen.id)]); // the window gets the focus while it loads
  backend.trip = { ...seen, title: 'A short walk' };
  backend.offer = exampleBooking({ tripDuration: { days: 0, hours: 1, minutes: 0 } });
  await actions.comeBack(seen.id);
  await vi.waitFor(() => expect(read().trip.data).toEqual(backend.trip));
  // A coupon carries just the price and the group into what is agreed, so the new title is still
  // noticed below.
  await actions.addCoupon('summer10', seen.id);
  const press = () => actions.payWithCreditCard(read().trip.data!, 'sealed');
  await press();
  expect(read().payment.changes).toEqual(['title', 'length']);
  await press();
  expect(backend.payments).toEqual(['POST 40']);
});
