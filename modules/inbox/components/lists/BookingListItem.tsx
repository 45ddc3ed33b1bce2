/*
 * Draws one booking as a row that links to its details under the list it stands in. The booking's
 * start supplies the date on the picture and the time below the title. The current path tells
 * whether this row is the open one, and the account decides whose name the reader sees.
 */
import clsx from 'clsx';
import { format } from 'date-fns';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { useLocation } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { useAccount } from 'modules/auth/use-account';
import { BookingStatus } from 'modules/booking/components/BookingStatus';
import { getGroupText } from 'modules/search/people-text';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import { getBookingStart, isYearAway } from 'modules/booking/booking-start';
import styles from './BookingListItem.module.css';
import list from './List.module.css';

interface Props {
  booking: Booking;
  /**
   * Also the first part of the path, for the link as well as for the check whether the row is
   * open.
   */
  action: 'schedule' | 'archived-bookings';
}

/** A booking, with the way to its details. */
export function BookingListItem({ booking, action }: Props) {
  const { rich, dateLocale: locale } = useTranslation();
  const { pathname } = useLocation();
  const isMobile = useIsMobile();
  const { account } = useAccount();
  const start = getBookingStart(booking);
  const { guest, host, number_of_adults: adults, number_of_children: children } = booking;
  // On the path of a booking with id 'abc' the match yields 'abc', and only that row is marked. On
  // a path that doesn't match there is no id, so no row is.
  const isOpen = matchPath(pathname, `/${action}/:id`)?.id === booking.id;
  // A host sees the guest's name. Everybody else sees the host's, also as long as there is no
  // account.
  const other = host.id === account?.id ? guest : host;
  // Makes the element that rich puts in the place of the name, so a translation can place it
  // anywhere in its sentence.
  const name = (text: string) => <b className={styles.Name}>{text}</b>;
  // The photo comes twice: a 6 by 8 version that is quick to fetch, then the large one, which
  // loads lazily. A company name of the guest goes before either person's name. Only on a phone
  // does the current path travel along as returnUrl.
  return (
    <Link
      to={`/${action}/${booking.id}/`}
      state={isMobile ? { returnUrl: pathname } : undefined}
      className={clsx(list.Row, styles.Booking)}
      aria-current={isOpen ? 'page' : undefined}
    >
      <span className={styles.Picture}>
        <Image src={booking.photo} options={{ width: 6, height: 8, crop: 'fill', dpr: 1 }} className={styles.Photo} />
        <Image
          animate
          loading="lazy"
          src={booking.photo}
          options={{ width: 104, height: 120, crop: 'fill' }}
          className={styles.Photo}
        />
        <time dateTime={booking.trip_date} className={styles.Date}>
          <span data-test-id="BookingListItemWeekday">{format(start, 'ccc', { locale })}</span>
          <b data-test-id="BookingListItemDay">{format(start, 'd')}</b>
          <span data-test-id="BookingListItemMonth">{format(start, 'MMM', { locale })}</span>
          {isYearAway(start) && <span>{format(start, 'yyyy')}</span>}
        </time>
      </span>
      <span className={styles.Text}>
        <BookingStatus booking={booking} />
        <b className={styles.Title} data-test-id="BookingListItemTitle">
          {booking.title}
        </b>
        <span data-test-id="BookingListItemHost">
          {guest.company_name
            ? rich('Inbox.Bookings.organizedBy', { name: name(guest.company_name) })
            : rich('Inbox.Bookings.with', { name: name(other.firstName) })}
        </span>
        <span className={styles.Facts}>
          <span data-test-id="BookingListItemTime">{format(start, 'HH:mm')}</span>
          <span data-test-id="BookingListItemAdults">{getGroupText(adults, children)}</span>
        </span>
      </span>
    </Link>
  );
}
