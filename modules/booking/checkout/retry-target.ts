import type { Trip } from 'core/records/trip';
import { withQueryValues } from 'core/http/address';
import { firstGroup } from '../trip-values';

/** The experience of a trip, with the day and the group that it was for. */
export const experienceOfTrip = (trip: Pick<Trip, 'experience_id' | 'number_of_adults' | 'number_of_children' | 'trip_date'>) =>
  withQueryValues(`/experience/${firstGroup(trip.experience_id)}/`, {
    adults: trip.number_of_adults,
    children: trip.number_of_children,
    date: trip.trip_date?.slice(0, 10),
  });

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
  return { to: experienceOfTrip(trip), text: 'ErrorPages.ErrorPageWithBackButton.goBackToExperience' };
}
