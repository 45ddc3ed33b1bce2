import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import { useChange } from 'core/queries/use-change';
import { useLateStore } from 'core/store/bindings';
import { offerStore } from './offer-flux';
import { useOfferForm } from './offer-form';
import { isFreeForChildren } from './offer-pricing';
import { sendOffer } from './send-offer';

/** Sends the offer, priced as its form says. A failed one stays as it was, to be put right and sent again. */
export function useOfferSending() {
  const form = useOfferForm();
  const { id, isSending } = useLateStore(offerStore, (store) => store.getPersonalizedOffer());
  const { run, isRunning, error } = useChange({
    send: () => sendOffer(id!, isFreeForChildren(form)),
    leadOn: () => browserHistory.replace(form.to('success')),
  });

  async function submit() {
    if (!isSending && (await run())) Analytics.track('Booking environment', 'Submit personalized offer');
  }
  return { submit, isLoading: isRunning || !!isSending, error };
}
export type OfferSending = ReturnType<typeof useOfferSending>;
