import { OfferRequestApi } from 'core/api/messages';
import { isRefusal } from 'core/http/api-client';
import { failureText } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import type { InboxMessage, OfferRequestDraft } from 'core/records/message';
import { offerFlux, offerStore } from 'modules/offer/offer-flux';
import type { UnsentDraft } from 'modules/offer/offer-request-store';
import { isNewest } from 'modules/conversations/is-newest';
import { typedForms } from 'modules/ui/components/forms/typed-forms';

export type SendOutcome = 'sent' | 'failed';

/** How much two clocks may differ. */
const MINUTE = 60_000;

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

  const isIt = ({ created_at, body, parameters }: InboxMessage) =>
    created_at > at - MINUTE && (parameters?.message ?? body) === draft.body;
  const hasArrived = () => isNewest(draft.to, isIt);
  try {
    // The program was closed before the answer came: the conversation alone can tell.
    if (before) throw new Error('Nobody knows');
    if (!inDoubt.has(words) || !(await hasArrived())) await OfferRequestApi.sendOfferRequest(draft);
  } catch (failure) {
    const isThere = !isRefusal(failure) && (await hasArrived().catch(() => undefined));
    if (isThere === undefined) inDoubt.set(words, at);
    if (!isThere) {
      const text = failureText(failure, Translator.i18n('Inbox.Conversation.notSent'));
      if (isWaiting(draft)) setOfferRequestDraftTry({ at, failure: text });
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
