import { memo, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Account } from 'core/records/account';
import type { ClassifiedMessage, ConversationState } from 'modules/conversations/conversation';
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

/** This many entries are drawn at first, and as many more at a time: a long conversation must not hold up the scrolling. */
const NEWEST = 30;
const STRETCH = 12;

const keyOf = ({ message, tempId }: ClassifiedMessage) => tempId ?? message.id;

/**
 * The newest entries, and as many more as somebody scrolls up to, in stretches of which the browser skips those out of
 * sight. What arrives joins the newest one and moves none of the others.
 */
function useStretches(messages: readonly ClassifiedMessage[]) {
  /** The oldest entry of each stretch. */
  const [ends, setEnds] = useState<ReadonlySet<string>>(new Set());
  const places = messages.flatMap((entry, i) => (ends.has(keyOf(entry)) ? [i + 1] : []));
  if (places.length === 0) places.push(Math.min(NEWEST, messages.length));
  const drawn = places.at(-1)!;
  const keyAt = (place: number) => keyOf(messages[place - 1]!);
  return {
    stretches: places.map((place, i) => messages.slice(places[i - 1] ?? 0, place)),
    isMoreHere: drawn < messages.length,
    drawMore: () => setEnds(new Set([...places, Math.min(drawn + STRETCH, messages.length)].map(keyAt))),
  };
}

interface StretchProps extends Pick<Props, 'account' | 'contactId' | 'contactFirstName'> {
  entries: readonly ClassifiedMessage[];
}

const Stretch = memo(
  ({ entries, ...reader }: StretchProps) => (
    <ol className={styles.Stretch}>
      {entries.toReversed().map((entry) => (
        <MessageEntry key={keyOf(entry)} message={entry} {...reader} />
      ))}
    </ol>
  ),
  // Of a thousand entries, most never change.
  (before, now) =>
    before.account === now.account &&
    before.contactFirstName === now.contactFirstName &&
    before.entries.length === now.entries.length &&
    before.entries.every((entry, i) => entry === now.entries[i]),
);

/** The entries, the newest next to the composer. */
export function ChatEntries({ contactId, contactFirstName, conversation, account, hasMoreMessages, onFetchMoreMessages }: Props) {
  const { data: messages, status } = conversation;
  const isLoading = status === LOADING_STATUS.LOADING;
  const { stretches, isMoreHere, drawMore } = useStretches(messages);
  return (
    <ChatScrollKeeper newest={messages[0]}>
      <div className={styles.Content} role="log" aria-label={contactFirstName || undefined} aria-busy={isLoading}>
        <NextPage
          key={`${stretches.length} ${messages.length}`}
          above
          isLoading={isLoading && !isMoreHere}
          hasFailed={status === LOADING_STATUS.FAILED && !isMoreHere}
          hasNextPage={isMoreHere || hasMoreMessages}
          fetchNextPage={isMoreHere ? drawMore : onFetchMoreMessages}
        />
        {stretches.map((entries, i) => <Stretch key={i} {...{ entries, account, contactId, contactFirstName }} />).toReversed()}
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
    const entry = element.querySelector('ol:last-child > :last-child');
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
