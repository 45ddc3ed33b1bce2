/*
 * Connects one conversation in the shared inbox state to the layout that draws it. The id in the
 * address picks both the contact and the messages; what is fetched here comes back through that
 * same state and draws the component again. Until there is an account only dots are shown, and the
 * page for something not found appears only if no message is held either.
 */
import { useLayoutEffect } from 'react';
import { useIsVisible } from 'core/browser/use-is-visible';
import { useOnlineStatus } from 'core/browser/use-online-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useParams } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { EMPTY_CONVERSATION, isUnsent } from 'modules/conversations/conversation';
import { useFresh, useInbox } from 'modules/conversations/use-inbox';
import { ConversationLayout } from './ConversationLayout';

const { LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

/** The conversation with the contact whom the address names. */
export function ChatConversation() {
  const { id } = useParams<{ id: string }>();
  const { account, realAccountId } = useAccount();
  const { contacts, messages, actions } = useInbox();
  const { fetchContact } = actions.contacts;
  const { fetchMessages, markConversationAsRead } = actions.messages;
  const contact = contacts[id];
  // Lets status, data and total be read below before anything is stored under this id.
  const conversation = messages[id] ?? EMPTY_CONVERSATION;
  const isLoading = conversation.status === LOADING;

  // The contact is requested only while its data is missing, the first ten messages each time.
  function read() {
    if (!contact?.data) void fetchContact({ id });
    void fetchMessages({ contactId: id, from: 0, size: 10 });
  }
  useFresh((state) => state.messages[id], read, id);

  // Before anything is painted, so that no badge flashes up for what is being read.
  const isReader = useIsVisible() && !!account && account.id === realAccountId;
  // Waits for LOADED, and turns false once no held message is UNREAD, so the effect can run again
  // for the next one.
  const hasNews = conversation.status === LOADED && conversation.data.some(({ message }) => message.status === 'UNREAD');
  useLayoutEffect(() => {
    // Whoever looks through another account than their own, or has the page out of sight, leaves
    // the messages unread.
    if (isReader && hasNews) markConversationAsRead({ contactId: id });
  }, [id, isReader, hasNews, markConversationAsRead]);

  const isOnline = useOnlineStatus();
  if (!account) {
    return (
      <PageContainer>
        <LoadingDots />
      </PageContainer>
    );
  }
  // Who has been written to for the first time is only known once that has arrived.
  if (contact?.status === NOT_FOUND && conversation.data.length === 0) return <NotFoundPage />;
  // Unsent entries exist only here and would shift the place to read on from. With 12 entries, 2
  // of them unsent, stored is 10: the next request starts at 10 and asks for 20.
  const stored = conversation.data.filter((entry) => !isUnsent(entry)).length;
  return (
    <ConversationLayout
      key={id}
      contactId={id}
      contact={contact?.data?.contact}
      retryContact={contact?.status === FAILED && !contact.data ? () => void fetchContact({ id }) : undefined}
      conversation={conversation}
      account={account}
      hasMoreMessages={conversation.total > stored}
      onFetchMoreMessages={() => isLoading || void fetchMessages({ contactId: id, from: stored, size: stored + 10 })}
      offline={!isOnline}
    />
  );
}
