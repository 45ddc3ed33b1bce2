import clsx from 'clsx';
import { format } from 'date-fns';
import type { ReactNode } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { useInbox } from 'modules/conversations/use-inbox';
import styles from './Entry.module.css';

/** When an entry was written: "15:40 2 Jan 2027". */
export function useTimeWritten() {
  const writeDate = useDateText();
  return (createdAt: number) => `${format(createdAt, 'HH:mm')} ${writeDate(new Date(createdAt), 'short with year')}`;
}

interface Props {
  message: ClassifiedMessage;
  isOwn: boolean;
  /** The other one's name; without it there is no line of who and when. */
  firstName?: string;
  children: ReactNode;
}

/** Something that one of the two has sent, with who and when, and with another try where it couldn't be sent. */
export function Entry({ message: entry, isOwn, firstName, children }: Props) {
  const { t } = useTranslation();
  const write = useTimeWritten();
  const { message, isSending } = entry;
  return (
    <li className={clsx(styles.Entry, isOwn && styles.Own)}>
      {children}
      {isSending ? (
        <LoadingDots size="s" className={styles.Meta} />
      ) : (
        firstName !== undefined &&
        !!message.created_at && (
          <small className={styles.Meta}>
            {isOwn ? t('Inbox.Conversation.me') : firstName} • {write(message.created_at)}
          </small>
        )
      )}
      {!!entry.error && <NotSent message={entry} />}
    </li>
  );
}

function NotSent({ message }: { message: ClassifiedMessage }) {
  const { t } = useTranslation();
  const { sendAgain } = useInbox().actions.messages;
  return (
    <small className={styles.Failed} role="alert">
      {t('Inbox.Conversation.notSent')}
      <button type="button" className={styles.Again} onClick={() => sendAgain(message)}>
        {t('Inbox.Conversation.sendAgain')}
      </button>
    </small>
  );
}
