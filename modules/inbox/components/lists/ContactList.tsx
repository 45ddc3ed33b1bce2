import type { ReactNode } from 'react';
import type { ContactListEntry } from 'modules/inbox/contact-list-entry';
import type { InboxState } from 'modules/conversations/inbox-state';
import { drafts } from 'modules/conversations/unsent-words';
import { NextPage } from '../NextPage';
import { ContactListItem } from './ContactListItem';
import { InboxEmptyState } from './InboxEmptyState';
import { InboxList } from './InboxList';
import { ListSkeleton } from './ListSkeleton';

interface Props {
  title: string;
  headerLink?: ReactNode;
  /** What stands above the contacts. While it asks for something, an empty list needs no words of its own. */
  profileCard?: ReactNode;
  contacts: readonly ContactListEntry[];
  isLoading: boolean;
  error: unknown;
  hasNextPage: boolean;
  fetchNextPage: () => void;
  messages: InboxState['messages'];
}

/** Contacts with the last words and the bookings of each. */
export function ContactList({ title, headerLink, profileCard, contacts, messages, ...paging }: Props) {
  const isEmpty = !profileCard && !paging.isLoading && !paging.error && contacts.length === 0;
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
                lastMessage={messages[id]?.messages[0]?.message ?? entry.last}
                draft={drafts.read(id)}
              />
            </li>
          );
        })}
      </ul>
      {paging.isLoading && contacts.length === 0 ? <ListSkeleton of="contacts" /> : <NextPage {...paging} />}
    </InboxList>
  );
}
