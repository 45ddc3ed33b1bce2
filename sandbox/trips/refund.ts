import { addDays, instantOf } from '../market/clock';
import { HOUR, isOnline, nowAt, timeZoneOf, type StoredTrip } from './stored-trip';

/** Of these the host gets nothing, as a rule. */
const CALLED_OFF = /^(REJECTED|EXPIRED|TIMEDOUT|DELETED|CANCELLED)/;
/** How many days ahead a tour can be called off for free. Nobody has bought anything for a call. */
const FREE_CANCELLATION_DAYS = { tour: 7, call: 1 };

/** A moment on the clocks of the place. */
export const momentAt = (trip: StoredTrip, at: number) => nowAt(trip, at - Date.now());

/** Until when a guest who can't come gets the payment back. */
export function refundDatesOf(trip: StoredTrip) {
  const is_same_day_booking = instantOf(timeZoneOf(trip), trip.start) - trip.created < 24 * HOUR;
  const days = FREE_CANCELLATION_DAYS[isOnline(trip) ? 'call' : 'tour'];
  const refundable = `${addDays(trip.start.slice(0, 10), -days)}${trip.start.slice(10)}:00`;
  const dayAfterPurchase = `${momentAt(trip, trip.created + 24 * HOUR)}:00`;
  return {
    is_same_day_booking,
    latestRefundableDate: refundable,
    latestRefundableCancellationDate: !is_same_day_booking && dayAfterPurchase > refundable ? dayAfterPurchase : refundable,
  };
}

export const wasPaid = ({ isPaid, previousStatus }: StoredTrip) =>
  isPaid || (previousStatus !== 'RESERVATION' && previousStatus !== 'PROPOSAL');

/** Also when the guest has cancelled too late to get anything back. */
export const isHostPaid = (trip: StoredTrip) =>
  !CALLED_OFF.test(trip.status) ||
  (trip.status === 'CANCELLEDBYGUEST' &&
    !!wasPaid(trip) &&
    `${momentAt(trip, trip.changed)}:00` >= refundDatesOf(trip).latestRefundableCancellationDate);
