/*
 * Frames a message from the program as a card with logo and heading, and writes the time below it.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { LogoMark } from 'modules/icons/components/LogoMark';
import styles from './AutomaticMessage.module.css';
import entry from './Entry.module.css';
import { useTimeWritten } from './Entry';

/** What the program itself tells the two of them. */
export function AutomaticMessage({ created_at, children }: { created_at: number; children: ReactNode }) {
  const { t } = useTranslation();
  const write = useTimeWritten();
  // A list item, so it has to stand directly in a list. It shares the styles of Entry but has
  // neither its sending dots nor its retry.
  return (
    <li className={clsx(entry.Entry, entry.Automatic)}>
      <div className={styles.Card}>
        <p className={styles.Head}>
          <LogoMark width={40} height={21} />
          {t('Inbox.Conversation.automaticMessage')}
        </p>
        {children}
      </div>
      <small className={entry.Meta}>{write(created_at)}</small>
    </li>
  );
}
