import { useTranslation } from 'core/i18n/use-translation';
import { useUnreadCount } from '../use-unread-count';
import { Badge } from './lists/Badge';

const MOST = 99;

/** The number of unread messages, if there are any. */
export default function UnreadBadge({ className }: { className?: string }) {
  const { t } = useTranslation();
  const count = useUnreadCount();
  if (!count) return null;
  return (
    <span role="img" aria-label={t('Inbox.Contacts.unread', { count })} className={className}>
      <Badge>{count > MOST ? `${MOST}+` : count}</Badge>
    </span>
  );
}
