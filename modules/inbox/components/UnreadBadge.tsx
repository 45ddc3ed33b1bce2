import { useTranslation } from 'core/i18n/use-translation';
import { useUnreadCount } from '../use-unread-count';
import { Badge } from './lists/Badge';

const MOST = 99;

/** The number of unread messages, if there are any. Who can't see it hears of each new one. */
export default function UnreadBadge({ className }: { className?: string }) {
  const { t } = useTranslation();
  const count = useUnreadCount();
  return (
    <span role="status">
      {count > 0 && (
        <span key={count} role="img" aria-label={t('Inbox.Contacts.unread', { count })} className={className}>
          <Badge>{count > MOST ? `${MOST}+` : count}</Badge>
        </span>
      )}
    </span>
  );
}
