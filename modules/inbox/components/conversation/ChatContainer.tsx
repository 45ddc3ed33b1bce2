import type { ReactNode } from 'react';
import { followVisiblePart } from 'core/browser/follow-visible-part';
import styles from './ChatContainer.module.css';

const follow = (element: HTMLDivElement | null) => (element ? followVisiblePart(element) : undefined);

/** Fills the pane beside a list; on a phone it covers the whole screen, as far as the keyboard lets it. */
export const ChatContainer = ({ children }: { children: ReactNode }) => (
  <div ref={follow} className={styles.ChatContainer}>
    {children}
  </div>
);

/** The part of it that scrolls. */
export const ChatScroller = ({ children }: { children: ReactNode }) => <div className={styles.ChatScroller}>{children}</div>;
