import { OfferRequestApi } from 'core/api/messages';
import { isLoginNeeded, isRefusal } from 'core/http/api-client';
import { failureText } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import type { InboxMessage, OfferRequestDraft } from 'core/records/message';
import { offerFlux, offerStore } from 'modules/offer/offer-flux';
import type { UnsentDraft } from 'modules/offer/offer-request-store';
import { hasArrived } from 'modules/conversations/has-arrived';
import { typedForms } from 'modules/ui/components/forms/typed-forms';

export type SendOutcome = 'sent' | 'failed';

const isWaiting = (draft: OfferRequestDraft) => offerStore().getOfferRequestDraft() === draft;

/** Unsent words to a host, as opposed to those to the travel expert. */
export const isForHost = (draft: UnsentDraft | null, hostId: string): draft is OfferRequestDraft =>
  !!draft && 'requestType' in draft && draft.to === hostId;

/** Whether the draft that the store holds was sent, and nobody knows yet how that went. */
export function isOnItsWay(draft: UnsentDraft | null): draft is OfferRequestDraft {
  const lastTry = offerStore().getDraftTry();
  return !!draft && !!lastTry && !lastTry.failure;
}

/** Words of which nobody could tell whether they arrived, with the moment of their first try. */
const inDoubt = new Map<string, number>();

async function tryToSend(draft: OfferRequestDraft): Promise<SendOutcome> {
  const { setOfferRequestDraftTry, clearOfferRequestDraft } = offerFlux().actions.offerrequest;
  const before = offerStore().getDraftTry();
  if (before?.failure) return 'failed';
  const words = JSON.stringify([draft.to, draft.body]);
  const at = before?.at ?? inDoubt.get(words) ?? Date.now();
  setOfferRequestDraftTry({ at });

  const isIt = ({ body, parameters }: InboxMessage) => (parameters?.message ?? body) === draft.body;
  const isThere = () => hasArrived(draft.to, at, isIt);
  try {
    // The program was closed before the answer came: the conversation alone can tell.
    if (before) throw new Error('Nobody knows');
    if (!inDoubt.has(words) || !(await isThere())) await OfferRequestApi.sendOfferRequest(draft);
  } catch (failure) {
    const isSent = !isRefusal(failure) && (await isThere().catch(() => undefined));
    if (isSent === undefined) inDoubt.set(words, at);
    if (!isSent) {
      const text = failureText(failure, Translator.i18n('Inbox.Conversation.notSent'));
      if (isWaiting(draft)) setOfferRequestDraftTry({ at, failure: text, awaitsLogin: isLoginNeeded(failure) });
      return 'failed';
    }
  }
  inDoubt.delete(words);
  typedForms.drop(draft.to);
  if (isWaiting(draft)) clearOfferRequestDraft();
  return 'sent';
}

const tries = new WeakMap<OfferRequestDraft, Promise<SendOutcome>>();

/** Sends a draft once, however many views ask for it. What couldn't be sent waits until somebody hands it over anew. */
export function sendDraft(draft: OfferRequestDraft) {
  const outcome = tries.get(draft) ?? tryToSend(draft);
  tries.set(draft, outcome);
  return outcome;
}
