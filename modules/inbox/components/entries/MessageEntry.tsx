/*
 * Chooses the component for an entry by its type. What the program reports is wrapped in an
 * AutomaticMessage here and gets only the inner message; what a person has sent gets the whole
 * entry, since sending and failing are noted there. An entry that fits nowhere draws nothing and
 * is logged. A new type needs its own case: without one it would vanish without a log.
 */
import { memo, useEffect } from 'react';
import type { Account } from 'core/records/account';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { AutomaticMessage } from './AutomaticMessage';
import { BookingUpdateEntry } from './BookingUpdateEntry';
import { ContactChatBubble, OwnChatBubble } from './ChatBubble';
import { OfferRequestEntry } from './OfferRequestEntry';
import { RescheduleRequestEntry } from './RescheduleRequestEntry';
import { ReviewUpdateEntry } from './ReviewUpdateEntry';
import { SharedExperienceEntry } from './SharedExperienceEntry';
import { SharedLocationEntry } from './SharedLocationEntry';
import { SharedProfileEntry } from './SharedProfileEntry';

interface Props {
  /**
   * The inner message together with its type and its state of sending.
   */
  message: ClassifiedMessage;
  account: Account;
  contactId: string;
  contactFirstName: string;
}

/** One entry of a conversation, as the reader is to see it. */
export const MessageEntry = memo(function MessageEntry({ message: entry, account, contactId, contactFirstName }: Props) {
  const { type, message } = entry;
  switch (type) {
    case 'ChatMessage':
      // The contact is compared first, and the side of the bubble follows from the sender alone. A
      // message from neither of the two is not shown but logged.
      if (message.from === contactId) return <ContactChatBubble message={entry} firstName={contactFirstName} />;
      if (message.from === account.id) return <OwnChatBubble message={entry} />;
      return <Unhandled message={entry} />;
    case 'PersonalizedOfferRequest':
      return (
        <AutomaticMessage created_at={message.created_at}>
          <OfferRequestEntry message={message} contactId={contactId} account={account} />
        </AutomaticMessage>
      );
    case 'BookingUpdate':
      return (
        <AutomaticMessage created_at={message.created_at}>
          <BookingUpdateEntry message={message} account={account} />
        </AutomaticMessage>
      );
    case 'RescheduleRequest':
      return (
        <AutomaticMessage created_at={message.created_at}>
          <RescheduleRequestEntry message={message} account={account} />
        </AutomaticMessage>
      );
    case 'ReviewUpdate':
      return (
        <AutomaticMessage created_at={message.created_at}>
          <ReviewUpdateEntry message={message} />
        </AutomaticMessage>
      );
    case 'SharedProfile':
      // These three get no frame here and bring their own list item.
      return <SharedProfileEntry message={entry} account={account} />;
    case 'SharedExperience':
      return <SharedExperienceEntry message={entry} account={account} />;
    case 'SharedLocation':
      return <SharedLocationEntry message={entry} account={account} firstName={contactFirstName} />;
    case 'Unknown':
      return <Unhandled message={entry} />;
  }
});

function Unhandled({ message }: { message: ClassifiedMessage }) {
  // In an effect, so that drawing the same entry again doesn't log it again; only another message
  // object does.
  useEffect(() => console.error('Unhandled message', message), [message]);
  return null;
}
