import { useEffect } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { ChatConversation } from '../components/conversation/ChatConversation';
import { InboxGate } from '../components/InboxGate';
import { ContactList } from '../components/lists/ContactList';
import { InboxHeaderLink } from '../components/lists/InboxHeaderLink';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { useContactEntries } from '../contact-list-entry';
import { FIRST_PAGE, nextPageOf } from 'modules/conversations/next-page';
import { useInbox } from 'modules/conversations/use-inbox';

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
  const { actionsRequired, messages, actions } = useInbox();
  const { fetchActionsRequired } = actions.actionsRequired;
  useEffect(() => void fetchActionsRequired(FIRST_PAGE), [fetchActionsRequired]);
  return (
    <ContactList
      title={t('Inbox.Contacts.actionsRequiredTitle')}
      headerLink={<InboxHeaderLink type="all" />}
      contacts={useContactEntries(actionsRequired.data)}
      messages={messages}
      {...nextPageOf(actionsRequired, fetchActionsRequired)}
      hasNextPage={false}
    />
  );
}
