import { useEffect } from 'react';
import { postMessage } from 'core/api/messages';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { useForm } from 'modules/ui/components/forms/use-form';
import { isNewest } from './is-newest';
import { drafts } from './unsent-words';

interface Options {
  /** What the contact gets to read, when that is more than what was typed. */
  compose?: (message: string) => string;
  leadOn?: () => void;
}

/** The form of a message that is written outside the conversation. What was begun is kept for the contact, as it is there. */
export function useMessageForm(contactId: string, { compose = (message) => message, leadOn }: Options = {}) {
  const form = useForm({
    start: { message: drafts.read(contactId) },
    // Without a word there is nothing to send, and nothing wrong either.
    check: ({ message }) => ({ message: message.trim() ? null : '' }),
    async send({ message }) {
      drafts.write(contactId, ''); // who closes the form and opens it again doesn't send once more what is on its way
      try {
        await postMessage({ message: compose(message), to: contactId });
      } catch (failure) {
        drafts.write(contactId, message);
        throw failure;
      }
    },
    hasArrived: ({ message }) => isNewest(contactId, ({ to, body }) => to === contactId && body === compose(message)),
    leadOn,
  });
  const { isSending, isSent, values } = form;
  const unsent = isSent ? '' : values.message;
  useEffect(() => drafts.write(contactId, unsent), [contactId, unsent]);
  useUnloadQuestion(isSending);
  return form;
}
