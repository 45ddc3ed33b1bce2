import { useEffect } from 'react';
import { watchReturns } from 'core/browser/watch-returns';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { pageSettings } from 'core/settings/pages';
import { logIns } from 'core/streams/is-logged-in';
import { platformTests } from 'platform/device';
import { progressOf } from '../trip-progress';
import { useCheckout } from './use-checkout';

/** Travel agents pay in a portal of their own, which takes the booking over from its address. */
export function agentsAddress(trip: Trip) {
  const query = new URLSearchParams({
    persons: String(trip.isFamilyFriendly ? trip.number_of_adults : trip.number_of_adults + trip.number_of_children),
    adults: String(trip.number_of_adults),
    children: String(trip.number_of_children),
    d: trip.trip_date,
    triptype: 'PRIVATE',
    tdcheckout: 'true',
    hostId: trip.host_id,
  });
  return `${pageSettings.agentsPortal}/#/booking/${encodeURIComponent(trip.experience_id)}/?${query}`;
}

/** Reads the trip now, in the language of the page, and whenever the guest comes back to it. */
export function useTripLoad(tripId: string) {
  const { actions } = useCheckout();
  const { language } = useTranslation();
  useEffect(() => void actions.fetchTrip(tripId), [actions, tripId, language]);
  useEffect(() => watchReturns(() => void actions.comeBack(tripId)), [actions, tripId]);
  // Who was asked to log in, and has done so, needn't read it any longer.
  useEffect(() => {
    const listening = logIns().subscribe(actions.resetPayment);
    return () => listening.unsubscribe();
  }, [actions]);
}

/** Leads on once the trip is paid, and away once it can't be paid any more: as the backend says, and nobody else. */
export function useTripWatch(tripId: string, isOnErrorPage: boolean) {
  const { trip, payment } = useCheckout();
  const { data } = trip;
  const progress = trip.status === LOADING_STATUS.NOT_FOUND ? 'lost' : data && progressOf(data.status);
  const isAway = payment.phase === 'away';
  const isAgents = !!data?.guest.is_agent;

  useEffect(() => {
    if (!data?.guest.is_agent) return;
    const address = agentsAddress(data);
    // In place of this page, from which the way back would lead there again.
    if (platformTests.isWebBuild()) return window.location.replace(address);
    window.open(address, '_system');
    browserHistory.goBack();
  }, [data]);

  useEffect(() => {
    if (isAway || isAgents) return;
    if (progress === 'paid') browserHistory.replace(`/confirmation/${tripId}/details/success/`);
    if (progress === 'lost' && !isOnErrorPage) browserHistory.replace(`/booking/${tripId}/error/`);
  }, [progress, isAway, isAgents, isOnErrorPage, tripId]);
}
