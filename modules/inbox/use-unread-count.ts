import { LOADING_STATUS } from 'core/constants/loading-status';
import { countUnreadMessages } from 'modules/conversations/inbox-state';
import { FIRST_PAGE } from 'modules/conversations/next-page';
import { useFresh, useInbox } from 'modules/conversations/use-inbox';

/** How many messages the account hasn't read, once it is known. Asks for the contacts unless somebody has done so. */
export function useUnreadCount() {
  const { chatContacts, contacts, actions } = useInbox();
  useFresh(
    (state) => state.chatContacts,
    (status) => status === LOADING_STATUS.INITIAL && actions.chatContacts.fetchContacts(FIRST_PAGE),
  );
  return countUnreadMessages(chatContacts, contacts);
}
