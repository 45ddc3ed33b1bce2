import { useRef, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { createCustomTrip, updateCustomTrip } from 'core/api/custom-trips';
import { browserHistory } from 'core/navigation/history';
import { offerFlux, offerStore } from './offer-flux';
import { useOfferForm } from './offer-form';

/** The offer as it is composed: a new one, or in place of the one that the guest has. */
async function send() {
  const { data: offer, trip_id: id } = offerStore().getPersonalizedOffer();
  const { error } = await (id ? updateCustomTrip({ id, offer }) : createCustomTrip({ offer }));
  if (error) throw new Error(error);
}

/** Sends the offer, one at a time. A failed one stays as it was, to be put right and sent again. */
export function useOfferSending() {
  const { to } = useOfferForm();
  const isSending = useRef(false);
  const [state, setState] = useState<{ isLoading: boolean; failure?: unknown }>({ isLoading: false });

  async function submit() {
    if (isSending.current) return;
    isSending.current = true;
    setState({ isLoading: true });
    const { id } = offerStore().getPersonalizedOffer();
    try {
      await send();
      Analytics.track('Booking environment', 'Submit personalized offer');
      offerFlux().actions.offerrequest.closeSentOffer(id!);
      browserHistory.replace(to('success'));
    } catch (failure) {
      console.warn('sendOffer', failure);
      setState({ isLoading: false, failure });
    }
    isSending.current = false;
  }
  return { ...state, showError: !!state.failure, submit };
}
