/*
 * Shows the contacts of the list "actionsRequired" beside the conversation that is open. The
 * layout gets the list's name and both components, and the left one reads the same list again to
 * turn its ids into entries.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { ChatConversation } from '../components/conversation/ChatConversation';
import { InboxGate } from '../components/InboxGate';
import { ContactList } from '../components/lists/ContactList';
import { InboxHeaderLink } from '../components/lists/InboxHeaderLink';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { useContactEntries } from '../contact-list-entry';
import { useInboxList } from 'modules/conversations/use-inbox-list';

/** The first contacts who wait for the account to do something. */
export default function ActionsRequiredPage() {
  return (
    <InboxGate of="messages">
      <MasterDetailLayout path="/action" list="actionsRequired" Master={Contacts} Detail={ChatConversation} />
    </InboxGate>
  );
}

function Contacts() {
  const { t } = useTranslation();
  // The ids are taken out, so that what is spread into the list below is its paging alone. There,
  // hasNextPage comes after the spread and wins over the value from here: the list ends with its
  // first page.
  const { ids, ...paging } = useInboxList('actionsRequired');
  return (
    <ContactList
      title={t('Inbox.Contacts.actionsRequiredTitle')}
      headerLink={<InboxHeaderLink type="all" />}
      contacts={useContactEntries(ids)}
      {...paging}
      hasNextPage={false}
    />
  );
}
