import type { Context } from 'hono';
import { isPaidFor, isPayable, settlePayment } from '../trips/pay';
import { priceOf } from '../trips/price';
import { endIfTaken } from '../trips/reserve';
import { findTrip, setStatus, type StoredTrip } from '../trips/stored-trip';
import { worldState } from '../world';

/** What a payment provider has been asked for. */
interface Payment {
  readonly id: string;
  readonly tripId: string;
  /** As the guest knows the way to pay. */
  readonly method: string;
  readonly bank?: string;
  readonly euros: number;
  /** What the guest has agreed to. */
  readonly terms: string;
  /** The app has asked, and the guest goes back to it. */
  readonly isForApp: boolean;
}

/** What can happen on the provider's page. */
export const OUTCOMES = {
  approve: 'Pay',
  late: 'Pay, and let the answer take a while',
  refuse: 'Let the bank refuse it',
  leave: 'Go back without paying',
  dawdle: 'Wait until the reservation has run out',
} as const;
type Outcome = keyof typeof OUTCOMES;
export const isOutcome = (value: unknown): value is Outcome => typeof value === 'string' && Object.hasOwn(OUTCOMES, value);

const A_WHILE = 8000;
const payments = worldState(() => new Map<string, Payment>());

export const findPayment = (c: Context, id: string) => payments(c).get(id);

const termsOf = (trip: StoredTrip) =>
  [priceOf(trip).required_payment, trip.hostId, trip.start, trip.adults, trip.children].join();

export function openPayment(c: Context, trip: StoredTrip, payment: Pick<Payment, 'method' | 'bank' | 'isForApp'>) {
  const id = crypto.randomUUID();
  const euros = priceOf(trip).required_payment;
  payments(c).set(id, { ...payment, id, tripId: trip.id, euros, terms: termsOf(trip) });
  return id;
}

export const confirmationOf = (tripId: string) => `/confirmation/${tripId}/details/success/`;
const paymentOf = (tripId: string) => `/booking/${tripId}/payment/`;
const errorOf = (tripId: string, message: string) => `/booking/${tripId}/error/?message=${encodeURIComponent(message)}`;

/** Carries out what the guest decides with the provider, and tells where that leads. Nothing is paid twice. */
export function decide(c: Context, { tripId, terms }: Payment, outcome: Outcome) {
  const trip = findTrip(c, tripId)!;
  if (isPaidFor(trip)) return confirmationOf(tripId);
  if (!isPayable(trip) || outcome === 'leave') return paymentOf(tripId);
  if (endIfTaken(c, trip)) return errorOf(tripId, 'Somebody else has booked this time');
  if (outcome === 'refuse') return errorOf(tripId, 'Payment refused');
  if (outcome === 'dawdle') {
    setStatus(trip, 'TIMEDOUT');
    return paymentOf(tripId);
  }
  if (termsOf(trip) !== terms) return errorOf(tripId, 'Your booking has changed');
  trip.isPaid = true;
  if (outcome === 'late') setTimeout(() => settlePayment(c, trip), A_WHILE);
  else settlePayment(c, trip);
  return confirmationOf(tripId);
}
