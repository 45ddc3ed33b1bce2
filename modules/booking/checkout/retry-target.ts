import type { Trip } from 'core/records/trip';
import { withQueryValues } from 'core/http/address';
import { shortIdOf } from '../trip-values';

/** Where a trip began: at its experience, with the day and the group, or in the conversation with a host who made an offer. */
export const beginningOfTrip = (trip: Trip) =>
  trip.experience_id
    ? withQueryValues(`/experience/${shortIdOf(trip.experience_id)}/`, {
        adults: trip.number_of_adults,
        children: trip.number_of_children,
        date: trip.trip_date?.slice(0, 10),
      })
    : `/messages/${trip.host_id}/chat/`;

interface Retry {
  to: string;
  text:
    | 'ErrorPages.ErrorPageWithBackButton.retryButton'
    | 'ErrorPages.ErrorPageWithBackButton.goBackToExperience'
    | 'ErrorPages.ErrorPageWithBackButton.goBack'
    | 'UserEnvironment.Common.findThingsToDo';
}

/** What a guest can do after a checkout that went wrong: pay after all where the provider said no, else begin again. */
export function getRetry(tripId: string, trip?: Trip, message?: string | null): Retry {
  if (message) return { to: `/booking/${tripId}/`, text: 'ErrorPages.ErrorPageWithBackButton.retryButton' };
  if (!trip) return { to: '/s/', text: 'UserEnvironment.Common.findThingsToDo' };
  if (trip.status === 'PROPOSAL')
    return { to: `/messages/${trip.host_id}/chat/`, text: 'ErrorPages.ErrorPageWithBackButton.goBack' };
  const text = trip.experience_id
    ? 'ErrorPages.ErrorPageWithBackButton.goBackToExperience'
    : 'ErrorPages.ErrorPageWithBackButton.goBack';
  return { to: beginningOfTrip(trip), text };
}
