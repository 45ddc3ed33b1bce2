import type { ReactNode } from 'react';
import styles from './ChatContainer.module.css';

/** Fills the pane beside a list; on a phone it covers the whole screen. */
export const ChatContainer = ({ children }: { children: ReactNode }) => <div className={styles.ChatContainer}>{children}</div>;

/** The part of it that scrolls. */
export const ChatScroller = ({ children }: { children: ReactNode }) => <div className={styles.ChatScroller}>{children}</div>;
