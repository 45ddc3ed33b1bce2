/*
 * Draws one contact as a link into the conversation: the face with a badge for unread messages,
 * the name, the age and preview of the last message, and the bookings. ContactList chooses the
 * message and reads the draft; this row only turns them into a preview. It is memoized, so it
 * skips renders of the list in which its props are unchanged.
 */
import clsx from 'clsx';
import { memo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { useLocation } from 'core/navigation/router';
import type { InboxMessage } from 'core/records/message';
import { BookingStatus } from 'modules/booking/components/BookingStatus';
import { Link } from 'modules/ui/components/buttons/Link';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import type { ContactListEntry } from 'modules/inbox/contact-list-entry';
import { useLastMessagePreview } from 'modules/inbox/last-message-preview';
import { useContactListPath } from 'modules/inbox/use-contact-list-path';
import { Badge } from './Badge';
import styles from './ContactListItem.module.css';
import list from './List.module.css';
import { TimeSince } from './TimeSince';

interface Props {
  entry: ContactListEntry;
  /**
   * Comes apart from entry, where it may be missing; ContactList leaves such entries out.
   */
  contact: NonNullable<ContactListEntry['contact']>;
  /**
   * May be newer than the one in entry, since ContactList compares that with the conversation it
   * holds.
   */
  lastMessage?: InboxMessage;
  /** What the reader has begun to write to this contact. */
  draft: string;
}

/** A contact, with the way into the conversation. */
export const ContactListItem = memo(function ContactListItem({ entry, contact, lastMessage, draft }: Props) {
  const { t } = useTranslation();
  const preview = useLastMessagePreview();
  const { path } = useContactListPath();
  const isOpen = matchPath(useLocation().pathname, `${path}/:id`)?.id === contact.id;
  const { unread = 0, bookingsInfo } = entry;
  const { total = 0, bookings = [] } = bookingsInfo ?? {};
  // The bookings given may be fewer than the total: with a total of 5 and 2 bookings, the row
  // shows two states and a remainder of 3.
  const more = total - bookings.length;
  // Twelve unread messages show as '9+', while the unseen text gives the exact number. The key on
  // TimeSince gives a new message a fresh clock instead of one up to half a minute old.
  return (
    <Link to={`${path}/${contact.id}/`} className={list.Row} aria-current={isOpen ? 'page' : undefined}>
      <span className={styles.Face}>
        <Avatar size={56} url={contact.photo} />
        {unread > 0 && (
          <Badge className={styles.Unread}>
            <span aria-hidden>{unread > 9 ? '9+' : unread}</span>
            <span className="unseen">{t('Inbox.Contacts.unread', { count: unread })}</span>
          </Badge>
        )}
      </span>
      <span className={styles.Text}>
        <span className={styles.Top}>
          <b>{contact.firstName}</b>
          {lastMessage && <TimeSince key={lastMessage.id} moment={lastMessage.created_at} />}
        </span>
        <span className={clsx(styles.Preview, unread > 0 && styles.IsUnread)}>{preview(lastMessage, contact, draft)}</span>
        {(!bookingsInfo || bookings.length > 0) && (
          <span className={styles.Bookings}>
            {bookings.map((booking) => (
              <BookingStatus key={booking.id} booking={booking} />
            ))}
            {more > 0 && <span>{t('Inbox.Contacts.moreBookings', { count: more })}</span>}
          </span>
        )}
      </span>
    </Link>
  );
});
