import { useEffect } from 'react';
import { countUnreadMessages } from 'modules/conversations/inbox-state';
import { FIRST_PAGE } from 'modules/conversations/next-page';
import { useInbox } from 'modules/conversations/use-inbox';

/** How many messages the account hasn't read, once it is known. Asks for the contacts unless somebody has done so. */
export function useUnreadCount() {
  const { chatContacts, contacts, actions } = useInbox();
  const { meta, loading, error } = chatContacts;
  const { fetchContacts } = actions.chatContacts;
  const isUnknown = !meta && !loading && !error;
  useEffect(() => {
    if (isUnknown) void fetchContacts(FIRST_PAGE);
  }, [isUnknown, fetchContacts]);
  return countUnreadMessages(chatContacts, contacts);
}
