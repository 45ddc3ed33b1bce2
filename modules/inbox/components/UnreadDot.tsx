import { useEffect } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { countUnreadMessages } from '../inbox-state';
import { FIRST_PAGE } from '../next-page';
import { useInbox } from '../use-inbox';
import styles from './UnreadDot.module.css';

/** At the top right of the way to the messages, while some are unread. Asks for the contacts unless somebody has done so. */
export default function UnreadDot() {
  const { t } = useTranslation();
  const { chatContacts, contacts, actions } = useInbox();
  const { meta, loading, error } = chatContacts;
  const { fetchContacts } = actions.chatContacts;
  const isUnknown = !meta && !loading && !error;
  useEffect(() => {
    if (isUnknown) void fetchContacts(FIRST_PAGE);
  }, [isUnknown, fetchContacts]);
  const count = countUnreadMessages(chatContacts, contacts);
  return count ? <span role="img" aria-label={t('Inbox.Contacts.unread', { count })} className={styles.UnreadDot} /> : null;
}
