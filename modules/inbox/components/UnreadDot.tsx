import { useTranslation } from 'core/i18n/use-translation';
import { useUnreadCount } from '../use-unread-count';
import styles from './UnreadDot.module.css';

/** At the top right of the way to the messages, while some are unread. Who can't see it hears of each new one. */
export default function UnreadDot() {
  const { t } = useTranslation();
  const count = useUnreadCount();
  return (
    <span role="status">
      {count > 0 && (
        <span key={count} role="img" aria-label={t('Inbox.Contacts.unread', { count })} className={styles.UnreadDot} />
      )}
    </span>
  );
}
