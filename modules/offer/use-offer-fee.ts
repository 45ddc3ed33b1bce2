import { useEffect } from 'react';
import type { CustomTrip, OfferRequest } from 'core/records/offer';
import { useLateStore } from 'core/store/bindings';
import { offerFlux, offerStore } from './offer-flux';

const USUAL_GUESTS = 4;

/**
 * The platform's share of an offer in percent, null until it is known. It follows what the offer is based on, and whether it
 * takes place online; an offer that was sent keeps its own share as long as neither changes.
 */
export function useOfferFee({ experience_id, trip_details }: CustomTrip, request: OfferRequest) {
  const found = useLateStore(offerStore, (store) => store.getTdFee());
  const isOnline = !!trip_details.attributes?.isOnline;
  const isAsSent = (request.experience_id ?? null) === experience_id && !!request.isOnline === isOnline;
  const own = (isAsSent && request.tdFee) || null;
  const isAsked = own === null;
  useEffect(() => {
    if (!isAsked) return;
    const soon = setTimeout(() => void offerFlux().actions.offerrequest.fetchTdFee(experience_id, USUAL_GUESTS, isOnline));
    return () => clearTimeout(soon);
  }, [isAsked, experience_id, isOnline]);
  return own ?? found;
}
