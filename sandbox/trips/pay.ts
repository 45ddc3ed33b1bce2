import type { Context } from 'hono';
import { announce, nameOf } from '../inbox/news';
import { participant } from './people';
import { previewOf } from './records';
import { isWaiting, setStatus, type StoredTrip } from './stored-trip';

/** Until a trip is paid for, its group and its coupons can change. */
export const isPayable = (trip: StoredTrip) => isWaiting(trip) && !trip.isPaid;

export const isPaidFor = ({ isPaid, status }: StoredTrip) =>
  isPaid || ['UNCONFIRMED', 'PAIDPROPOSAL', 'CONFIRMED', 'COMPLETED'].includes(status);

/** Books what has been paid for, once. Without instant confirmation the host still has to agree. */
export function settlePayment(c: Context, trip: StoredTrip) {
  if (!isWaiting(trip)) return;
  const { direct_payment_required } = previewOf(c, trip);
  if (trip.status === 'PROPOSAL') setStatus(trip, 'PAIDPROPOSAL');
  else setStatus(trip, direct_payment_required ? 'CONFIRMED' : 'UNCONFIRMED');
  const guest = participant(c, trip.guestId)?.firstName ?? 'A guest';
  announce(c, trip, 'guest', `${guest} booked ${nameOf(c, trip)}`, { type: 'ListedTripNotification' });
}
