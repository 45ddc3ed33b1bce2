import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { Link } from 'modules/ui/components/buttons/Link';
import { BookingListEmptyState } from './BookingListEmptyState';
import { BookingListItem } from './BookingListItem';
import { InboxList } from './InboxList';
import { ListEnd, type Paging } from './ListEnd';
import styles from './List.module.css';

interface Props extends Paging {
  /** What is to come, or what is over. */
  action: 'schedule' | 'archived-bookings';
  bookings: readonly Booking[];
  /** Stands below the bookings. While it asks for something, an empty list needs no words of its own. */
  profileCard?: ReactNode;
}

/** Bookings of a guest or a host, with the way to the other list. */
export function BookingList({ action, bookings, profileCard, ...paging }: Props) {
  const { t } = useTranslation();
  const isArchive = action === 'archived-bookings';
  const isEmpty = !profileCard && !paging.isLoading && !paging.hasFailed && bookings.length === 0;
  const other = (
    <Link to={isArchive ? '/schedule/' : '/archived-bookings/'} className={styles.HeaderLink}>
      {t(isArchive ? 'Inbox.Bookings.upcomingBookings' : 'Inbox.Bookings.archivedBookings')}
    </Link>
  );
  return (
    <InboxList title={t(isArchive ? 'Inbox.Bookings.archived' : 'Inbox.Bookings.title')} headerLink={other}>
      {bookings.length > 0 && (
        <ul className={styles.Bookings}>
          {bookings.map((booking) => (
            <li key={booking.id} data-test-id="BookingListItem">
              <BookingListItem booking={booking} action={action} />
            </li>
          ))}
        </ul>
      )}
      <ListEnd of="bookings" count={bookings.length} {...paging} />
      {profileCard}
      {isEmpty && <BookingListEmptyState title={t(isArchive ? 'Inbox.Bookings.noArchived' : 'Inbox.Bookings.noUpcoming')} />}
    </InboxList>
  );
}
