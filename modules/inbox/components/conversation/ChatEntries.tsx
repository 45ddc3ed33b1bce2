import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import type { Account } from 'core/records/account';
import type { ClassifiedMessage, ConversationState } from 'modules/inbox/conversation';
import { MessageEntry } from '../entries/MessageEntry';
import { NextPage } from '../NextPage';
import styles from './ChatEntries.module.css';

interface Props {
  contactId: string;
  contactFirstName: string;
  conversation: ConversationState;
  account: Account;
  hasMoreMessages: boolean;
  onFetchMoreMessages: () => void;
}

/** So many entries are drawn at a time: a long conversation must not hold up the scrolling. */
const STRETCH = 30;

const keyOf = ({ message, tempId }: ClassifiedMessage) => tempId ?? message.id;

/** The entries, the newest next to the composer. */
export function ChatEntries({ contactId, contactFirstName, conversation, account, hasMoreMessages, onFetchMoreMessages }: Props) {
  const { messages, loading, error } = conversation;
  /** The oldest entry that is drawn. What arrives meanwhile doesn't move it. */
  const [oldest, setOldest] = useState<string>();
  const known = messages.findIndex((entry) => keyOf(entry) === oldest);
  const end = known < 0 ? STRETCH : known + 1;
  const shown = messages.slice(0, end);
  const isMoreHere = end < messages.length;
  const drawMore = () => setOldest(keyOf(messages[Math.min(end + STRETCH, messages.length) - 1]!));

  return (
    <ChatScrollKeeper newest={shown[0]}>
      <div className={styles.Content} role="log" aria-label={contactFirstName || undefined} aria-busy={loading}>
        <NextPage
          key={shown.length}
          above
          isLoading={loading && !isMoreHere}
          error={isMoreHere ? null : error}
          hasNextPage={isMoreHere || hasMoreMessages}
          fetchNextPage={isMoreHere ? drawMore : onFetchMoreMessages}
        />
        <ol className={styles.Entries}>
          {shown.toReversed().map((entry) => (
            <MessageEntry
              key={keyOf(entry)}
              message={entry}
              account={account}
              contactId={contactId}
              contactFirstName={contactFirstName}
            />
          ))}
        </ol>
      </div>
    </ChatScrollKeeper>
  );
}

/** Further up than this, somebody reads what was said before. */
const AT_END = 40;

/**
 * Scrolls from its end, so that older entries never move those in view. New ones push the others up only for somebody who
 * is at the end, or has written them.
 */
function ChatScrollKeeper({ newest, children }: { newest?: ClassifiedMessage; children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null);
  const key = newest && keyOf(newest);
  const isOwn = !!newest?.isSending;
  const last = useRef<Element | null>(null);
  useLayoutEffect(() => {
    const element = scroller.current!;
    const entry = element.querySelector('ol > :last-child');
    if (isOwn) element.scrollTop = 0;
    else if (entry && last.current?.isConnected && element.scrollTop < -AT_END) {
      element.scrollTop -= entry.getBoundingClientRect().bottom - last.current.getBoundingClientRect().bottom;
    }
    last.current = entry;
  }, [key, isOwn]);
  return (
    <div ref={scroller} className={styles.Scroller}>
      {children}
    </div>
  );
}
