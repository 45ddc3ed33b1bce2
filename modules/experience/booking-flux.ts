import { postReservation, postTripDryRun } from 'core/api/trips';
import { hub } from 'core/hub';
import type { LateArea } from 'core/store/store-set';

/** Both answer their caller: what becomes of a booking is up to the checkout. */
const BOOKING = {
  createStores: () => ({}),
  createActions: () => ({ booking: { makeBooking: postReservation, makeDryRunBooking: postTripDryRun } }),
} satisfies LateArea<object, object>;

/** The store set with the actions that begin a booking. */
export const bookingFlux = () => hub.flux.with(BOOKING);
