import type { ReactNode } from 'react';
import styles from './MessagePage.module.css';

interface Props {
  title: ReactNode;
  children?: ReactNode;
  /** The buttons that lead on. */
  actions?: ReactNode;
}

/** A page that has one thing to say. */
export const MessagePage = ({ title, children, actions }: Props) => (
  <div className={styles.MessagePage}>
    <h1 className={styles.Title}>{title}</h1>
    {children}
    {actions && <div className={styles.Actions}>{actions}</div>}
  </div>
);
