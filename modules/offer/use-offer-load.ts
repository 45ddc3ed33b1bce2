import { useEffect, useEffectEvent } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLateStore } from 'core/store/bindings';
import { offerFlux, offerStore } from './offer-flux';

const { INITIAL, LOADING, FAILED } = LOADING_STATUS;
const isOnItsWay = (status: number) => status === INITIAL || status === LOADING;

function load(base: string, id: string) {
  const { fetchOfferRequest, fetchOfferRequestFromTrip, setOfferRequestFromAccount } = offerFlux().actions.offerrequest;
  if (base === 'update-personalized-offer') return fetchOfferRequestFromTrip(id);
  return base === 'new-personalized-offer' ? setOfferRequestFromAccount(id) : fetchOfferRequest(id);
}

/**
 * Opens the offer that an address names, with all that its form needs. What the host has composed and not yet sent is
 * found as it was left.
 */
export function useOfferLoad(base: string, id: string, accountId: string) {
  const offer = useLateStore(offerStore, (store) => store.getPersonalizedOffer());
  const request = useLateStore(offerStore, (store) => store.getOfferRequest(id));
  const experiences = useLateStore(offerStore, (store) => store.getExperiences());

  const open = useEffectEvent(() => {
    const { openOffer, fetchExperiences } = offerFlux().actions.offerrequest;
    openOffer(id);
    const held = offerStore().getPersonalizedOffer();
    if (held.id !== id || held.isSent || held.status === FAILED) void load(base, id);
    const listed = offerStore().getExperiences();
    if (listed.id !== accountId || listed.status === FAILED) void fetchExperiences(accountId);
  });
  useEffect(() => {
    const soon = setTimeout(open); // not while other views are being drawn
    return () => clearTimeout(soon);
  }, [id, accountId]);

  return {
    offer,
    request: request?.data,
    experiences: experiences.data,
    isLoading: offer.id !== id || isOnItsWay(offer.status) || isOnItsWay(experiences.status),
    hasFailed: offer.status === FAILED,
    retry: () => void load(base, id),
  };
}
