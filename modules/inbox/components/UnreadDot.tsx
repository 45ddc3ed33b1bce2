import { useTranslation } from 'core/i18n/use-translation';
import { useUnreadCount } from '../use-unread-count';
import styles from './UnreadDot.module.css';

/** At the top right of the way to the messages, while some are unread. */
export default function UnreadDot() {
  const { t } = useTranslation();
  const count = useUnreadCount();
  return count ? <span role="img" aria-label={t('Inbox.Contacts.unread', { count })} className={styles.UnreadDot} /> : null;
}
