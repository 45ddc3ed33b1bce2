/*
 * Shows the list "chatContacts" beside the open conversation. The left side draws on two lists:
 * one gives the contacts and their paging, the other just a number for the link in the header.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { ChatConversation } from '../components/conversation/ChatConversation';
import { InboxGate } from '../components/InboxGate';
import { ContactList } from '../components/lists/ContactList';
import { InboxHeaderLink } from '../components/lists/InboxHeaderLink';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { useProfileCard } from '../components/profile/use-profile-card';
import { useContactEntries } from '../contact-list-entry';
import { useInboxList } from 'modules/conversations/use-inbox-list';

/** Everybody with whom the account has a conversation, and the one that is open. */
export default function MessagesPage() {
  return (
    <InboxGate of="messages">
      <MasterDetailLayout path="/messages" list="chatContacts" Master={Contacts} Detail={ChatConversation} />
    </InboxGate>
  );
}

function Contacts() {
  const { t } = useTranslation();
  const { account } = useAccount();
  const profileCard = useProfileCard();
  const { ids, ...paging } = useInboxList('chatContacts');
  // This list is read for its total alone. The number goes to hosts; for guests, and as long as
  // the account isn't known, it is undefined.
  const { total: waiting } = useInboxList('actionsRequired');

  // While it is counted anew, the last number stays.
  const count = account?.is_host ? waiting : undefined;
  // The link is left out for undefined but not for zero, so a host with nothing to do still has
  // it.
  return (
    <ContactList
      profileCard={profileCard}
      title={t('Inbox.Contacts.title')}
      headerLink={count !== undefined && <InboxHeaderLink type="actions-required" count={count} />}
      contacts={useContactEntries(ids)}
      {...paging}
    />
  );
}
