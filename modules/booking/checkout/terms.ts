import deepEqual from 'fast-deep-equal';
import type { Booking } from 'core/records/booking';
import type { Trip } from 'core/records/trip';

/** What a guest agrees to by paying. Only what a host offers has more to it than its trip tells. */
const termsOf = (trip: Trip, offer?: Booking) => ({
  title: trip.title,
  host: trip.host_id,
  start: trip.trip_date,
  length: offer?.tripDuration,
  place: [trip.city, trip.country],
  meetingPoint: offer?.meeting_point,
  included: offer?.included,
  group: [trip.number_of_adults, trip.number_of_children],
  price: [trip.required_payment, trip.host_cash_amount],
});
export type Term = keyof ReturnType<typeof termsOf>;

type Agreement = Parameters<typeof termsOf>;

/** What is no longer as it was. */
export function changedTerms(before: Agreement, now: Agreement) {
  const [old, present] = [termsOf(...before), termsOf(...now)];
  return (Object.keys(old) as Term[]).filter((name) => !deepEqual(old[name], present[name]));
}
