/*
 * Links one contact list to the other. The type names the list it leads to, not the one the reader
 * is in: 'all' goes to /messages/, 'actions-required' to /action/.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Link } from 'modules/ui/components/buttons/Link';
import { Badge } from './Badge';
import styles from './InboxHeaderLink.module.css';
import list from './List.module.css';

/** From all contacts to those that wait for something, with their number, and back. */
export function InboxHeaderLink({ type, count = 0 }: { type: 'actions-required' | 'all'; count?: number }) {
  const { t } = useTranslation();
  if (type === 'all') {
    return (
      <Link to="/messages/" className={list.HeaderLink}>
        {t('Inbox.Contacts.allMessages')}
      </Link>
    );
  }
  // A count of 1 takes the singular text. At 0, or without a count, a plain title replaces the
  // badge.
  return (
    <Link to="/action/" className={list.HeaderLink}>
      {count > 0 ? (
        <>
          <Badge className={styles.Bouncing}>{count}</Badge>{' '}
          {t(count === 1 ? 'Inbox.Contacts.actionRequired' : 'Inbox.Contacts.actionsRequired')}
        </>
      ) : (
        t('Inbox.Contacts.actionsRequiredTitle')
      )}
    </Link>
  );
}
