import { useEffect, useEffectEvent, useState } from 'react';
import { AN_HOUR, useComingBack } from 'core/browser/use-coming-back';
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import { useLateStore } from 'core/store/bindings';
import { offerFlux, offerStore } from './offer-flux';

function load(base: string, id: string) {
  const { fetchOfferRequest, fetchOfferRequestFromTrip, setOfferRequestFromAccount } = offerFlux().actions.offerrequest;
  if (base === 'update-personalized-offer') return fetchOfferRequestFromTrip(id);
  return base === 'new-personalized-offer' ? setOfferRequestFromAccount(id) : fetchOfferRequest(id);
}

/**
 * Opens the offer that an address names, with all that its form needs, as it stands now. Over it lies what the host has changed
 * and not yet sent.
 */
export function useOfferLoad(base: string, id: string, accountId: string) {
  const offer = useLateStore(offerStore, (store) => store.getPersonalizedOffer());
  const request = useLateStore(offerStore, (store) => store.getOfferRequest(id));
  const experiences = useLateStore(offerStore, (store) => store.getExperiences());

  const [isOpened, setIsOpened] = useState(false);
  const open = useEffectEvent(() => {
    const { openOffer, fetchExperiences } = offerFlux().actions.offerrequest;
    openOffer(id);
    void load(base, id);
    void fetchExperiences(accountId);
    setIsOpened(true);
  });
  useEffect(() => {
    const soon = setTimeout(open); // not while other views are being drawn
    return () => clearTimeout(soon);
  }, [id, accountId]);
  useComingBack(() => void load(base, id), AN_HOUR);

  // Whoever asks for the experiences once more stays where they are.
  const isThere = isOpened && !isPending(offer.status) && (!!experiences.data || !isPending(experiences.status));
  const [wasThere, setWasThere] = useState(false);
  if (isThere && !wasThere) setWasThere(true);

  return {
    offer,
    request: request?.data,
    experiences: experiences.data,
    isLoading: !wasThere || isPending(offer.status),
    isMissing: offer.status === LOADING_STATUS.NOT_FOUND,
    retry: () => void load(base, id),
  };
}
