import { getGuestTrip } from 'core/api/trips';
import { questionOf } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { GuestTrip } from 'core/records/trip';
import { nullIfClosed } from './closed-trip';

const keyOf = (tripId: string) => ['guest trip', tripId];

/** A trip as its guest sees it; null when the account in use isn't that guest. */
export const useGuestTrip = (tripId: string) => useLoad(keyOf(tripId), () => getGuestTrip(tripId).catch(nullIfClosed));

/** Nobody is asked a second time for a review that has just been written. */
export const markAsReviewed = (trip: GuestTrip, review: GuestTrip['review']) =>
  questionOf(keyOf(trip.id)).send(() => Promise.resolve({ ...trip, can_be_reviewed: false, review }));
