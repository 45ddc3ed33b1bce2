import { useEffect, useRef } from 'react';
import { postMessage } from 'core/api/messages';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import type { InboxMessage } from 'core/records/message';
import { useForm } from 'modules/ui/components/forms/use-form';
import { hasArrived } from './has-arrived';
import { drafts } from './unsent-words';

interface WordsOptions {
  /** What was begun is kept under this id. */
  draftId: string;
  send: (message: string) => Promise<unknown>;
  /** Tells by an entry of the conversation whether it is what was sent. */
  isIt: (entry: InboxMessage, message: string) => boolean;
  canBeEmpty?: boolean;
  leadOn?: () => void;
}

/** The form of words that are written outside the conversation in which the contact reads them. They go out once. */
export function useWordsForm(contactId: string, { draftId, send, isIt, canBeEmpty, leadOn }: WordsOptions) {
  const firstTry = useRef(0);
  const form = useForm({
    start: { message: drafts.read(draftId) },
    // Without a word there is nothing to send, and nothing wrong either.
    check: ({ message }) => ({ message: canBeEmpty || message.trim() ? null : '' }),
    async send({ message }) {
      firstTry.current ||= Date.now();
      drafts.write(draftId, ''); // who closes the form and opens it again doesn't send once more what is on its way
      try {
        await send(message);
      } catch (failure) {
        drafts.write(draftId, message);
        throw failure;
      }
    },
    async hasArrived({ message }) {
      const isThere = await hasArrived(contactId, firstTry.current, (entry) => isIt(entry, message));
      if (isThere) drafts.write(draftId, '');
      return isThere;
    },
    leadOn,
  });
  const { isSending, isSent, values } = form;
  const unsent = isSent ? '' : values.message;
  useEffect(() => drafts.write(draftId, unsent), [draftId, unsent]);
  useUnloadQuestion(isSending);
  return form;
}

interface MessageOptions extends Pick<WordsOptions, 'leadOn'> {
  /** What the contact gets to read, when that is more than what was typed. */
  compose?: (message: string) => string;
}

/** The form of a message. What was begun is the same in the conversation. */
export const useMessageForm = (contactId: string, { compose = (message) => message, leadOn }: MessageOptions = {}) =>
  useWordsForm(contactId, {
    draftId: contactId,
    send: (message) => postMessage({ message: compose(message), to: contactId }),
    isIt: ({ body }, message) => body === compose(message),
    leadOn,
  });
