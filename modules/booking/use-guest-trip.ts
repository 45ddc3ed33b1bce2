import { getGuestTrip } from 'core/api/trips';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { GuestTrip } from 'core/records/trip';
import { nullIfClosed } from './closed-trip';

const guestTrip = question((id: string) => getGuestTrip(id).catch(nullIfClosed));

/** A trip as its guest sees it; null when the account in use isn't that guest. */
export const useGuestTrip = (tripId: string) => useLoad(guestTrip(tripId));

/** Nobody is asked a second time for a review that has just been written. */
export const markAsReviewed = (trip: GuestTrip, review: GuestTrip['review']) =>
  guestTrip(trip.id).hold({ ...trip, can_be_reviewed: false, review });
