import { postReservation, postTripDryRun } from 'core/api/trips';

/** Both answer their caller: what becomes of a booking is up to the checkout. */
export const bookingActions = () => ({ makeBooking: postReservation, makeDryRunBooking: postTripDryRun });
