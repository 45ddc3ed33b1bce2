/*
 * Sends the stored draft as soon as the host's id is known, and shows a loading text meanwhile.
 * Without a host, or with a draft that isn't for this one, it leads to the form instead. The
 * outcome decides between the page for success and going back.
 */
import { useEffect, useEffectEvent } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { offerStore } from 'modules/offer/offer-flux';
import { LoadingModal } from '../components/contact/LoadingModal';
import { useContactPages, useRecipientId } from '../components/contact/use-contact-pages';
import { isForHost, sendDraft, type SendOutcome } from '../send-draft';

/** Sends what was written to a host, once somebody is logged in. */
export default function ContactSendingPage() {
  const { t } = useTranslation();
  const { replace } = useContactPages();
  const isOnHostPage = !!useParams().pretty_url;
  const { id: hostId, status } = useRecipientId();
  // A missing id means nothing while it is still loading; only afterwards is the host unknown.
  const isUnknown = !hostId && status !== LOADING_STATUS.LOADING;

  // As an effect event it sees the latest values without being a dependency, so a new replace
  // function does not send the draft again.
  const goOn = useEffectEvent((outcome: SendOutcome) => {
    if (outcome === 'sent') replace('success', isOnHostPage ? '' : undefined);
    else browserHistory.goBack();
  });
  const toForm = useEffectEvent(() => replace('personalize-offer'));
  useEffect(() => {
    if (!hostId) return isUnknown ? toForm() : undefined;
    const draft = offerStore().getOfferRequestDraft();
    if (!isForHost(draft, hostId)) return toForm();
    let isHere = true;
    // Leaving does not call the message back. It just keeps a late outcome from moving somebody
    // who is already elsewhere.
    void sendDraft(draft).then((outcome) => isHere && goOn(outcome));
    return () => void (isHere = false);
  }, [hostId, isUnknown]);
  return <LoadingModal text={t('PersonalizedOffer.Send.text')} />;
}
