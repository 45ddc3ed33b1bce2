import type { ReactNode } from 'react';
import type { InboxMessage } from 'core/records/message';
import type { ContactListEntry } from 'modules/inbox/contact-list-entry';
import { isUnsent, type ClassifiedMessage } from 'modules/conversations/conversation';
import { drafts } from 'modules/conversations/unsent-words';
import { useInbox } from 'modules/conversations/use-inbox';
import { ContactListItem } from './ContactListItem';
import { InboxEmptyState } from './InboxEmptyState';
import { InboxList } from './InboxList';
import { ListEnd, type Paging } from './ListEnd';

interface Props extends Paging {
  title: string;
  headerLink?: ReactNode;
  /** What stands above the contacts. While it asks for something, an empty list needs no words of its own. */
  profileCard?: ReactNode;
  contacts: readonly ContactListEntry[];
}

/** The list may have been read since the conversation was, and the other way round. */
const newerOf = (held?: ClassifiedMessage, told?: InboxMessage) =>
  held && (!told || isUnsent(held) || held.message.created_at >= told.created_at) ? held.message : told;

/** Contacts with the last words and the bookings of each. */
export function ContactList({ title, headerLink, profileCard, contacts, ...paging }: Props) {
  const { messages } = useInbox();
  const isEmpty = !profileCard && !paging.isLoading && !paging.hasFailed && contacts.length === 0;
  return (
    <InboxList title={title} headerLink={headerLink}>
      {profileCard}
      {isEmpty && <InboxEmptyState />}
      <ul data-test-id="contact-list">
        {contacts.map((entry) => {
          if (!entry.contact) return null;
          const { id } = entry.contact;
          return (
            <li key={id}>
              <ContactListItem
                entry={entry}
                contact={entry.contact}
                lastMessage={newerOf(messages[id]?.data[0], entry.last)}
                draft={drafts.read(id)}
              />
            </li>
          );
        })}
      </ul>
      <ListEnd of="contacts" count={contacts.length} {...paging} />
    </InboxList>
  );
}
