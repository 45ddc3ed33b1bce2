import clsx from 'clsx';
import { Children, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { lineOf } from 'core/content/rich-text';
import type { ChatLine } from 'core/records/article';
import styles from './ChatMessages.module.css';

interface BubbleProps {
  children: ReactNode;
}

export const HostMessageBubble = ({ children }: BubbleProps) => <p className={clsx(styles.Bubble, styles.Host)}>{children}</p>;
export const GuestMessageBubble = ({ children }: BubbleProps) => <p className={styles.Bubble}>{children}</p>;

/** Tells once that the reader has come this far. What was passed at a leap counts, so that nothing stays hidden below it. */
function Reached({ tell }: { tell: () => void }) {
  const [watch, isReached] = useInView({ rootMargin: '100000px 0px -50px', triggerOnce: true });
  const tellOnce = useEffectEvent(tell);
  useEffect(() => {
    if (isReached) tellOnce();
  }, [isReached]);
  return <span ref={watch} />;
}

/** Messages that appear one by one: each when it has come into view and the one before it stands. */
export function ChatMessageList({ children }: { children: ReactNode }) {
  const [revealed, setRevealed] = useState(-1);
  const [settled, setSettled] = useState(-1);
  return (
    <ol className={styles.ChatMessageList}>
      {Children.map(children, (message, i) => (
        <li>
          {i === settled + 1 && i > revealed && <Reached tell={() => setRevealed(i)} />}
          <div className={clsx(styles.Message, i <= revealed && styles.Visible)} onTransitionEnd={() => setSettled(i)}>
            {message}
          </div>
        </li>
      ))}
    </ol>
  );
}

/** A conversation between a host and a guest, as an editor wrote it. */
export const ChatMessages = ({ lines }: { lines: readonly ChatLine[] }) => (
  <ChatMessageList>
    {lines.map(({ host, message }, i) => {
      const Bubble = host ? HostMessageBubble : GuestMessageBubble;
      return <Bubble key={i}>{lineOf(message)}</Bubble>;
    })}
  </ChatMessageList>
);
