import { useEffect, useEffectEvent } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import { drafts } from 'modules/conversations/unsent-words';
import { useInbox } from 'modules/conversations/use-inbox';
import { useAccount } from 'modules/auth/use-account';
import { offerFlux, offerStore } from 'modules/offer/offer-flux';

/**
 * Hands the draft over to the conversation, which shows it on its way, or says that it couldn't be sent. Without a draft, or
 * without anybody who is logged in, it leads back.
 */
export function PersonalizeSendStep({ expertId, leadBack }: { expertId: string; leadBack: (isLoggedIn: boolean) => void }) {
  const { account, loading } = useAccount();
  const { sendMessage } = useInbox().actions.messages;

  const send = useEffectEvent(() => {
    const draft = offerStore().getOfferRequestDraft();
    const isForExpert = draft && 'expertId' in draft && draft.expertId === expertId;
    if (!isForExpert || !account) return leadBack(!!account);
    Analytics.track(window.currentPageCategory, 'Message sent', draft.destination);
    offerFlux().actions.offerrequest.clearOfferRequestDraft();
    drafts.write(expertId, '');
    sendMessage({ message: draft.message, to: expertId, from: account.id });
    browserHistory.replace(`/messages/${encodeURIComponent(expertId)}/chat/`);
  });
  useEffect(() => {
    if (!loading) send();
  }, [loading]);
  return null;
}
