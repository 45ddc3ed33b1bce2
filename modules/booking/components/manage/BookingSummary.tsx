/*
 * Heads the pages on which a booking is changed, with its status, title, start, the other party's
 * first name and a link back to the schedule. It holds no state and works only from its props.
 */
import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { getBookingStart } from 'modules/booking/booking-start';
import { Link } from 'modules/ui/components/buttons/Link';
import { BookingStatus } from '../BookingStatus';
import styles from './Manage.module.css';

interface Props {
  booking: Booking;
  /** Whom the reader meets: the same tour may take place twice on a day. */
  other: Booking['guest' | 'host'];
  isTransferred?: boolean;
}

/** Which booking it is that is changed. */
export function BookingSummary({ booking, other, isTransferred }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // One start feeds both lines below. lightFormat takes no locale, so the time reads the same in
  // every language, in 24 hours, such as 14:30.
  const start = getBookingStart(booking);
  return (
    <header className={styles.Summary}>
      <BookingStatus booking={booking} isTransferred={isTransferred} />
      <h2 className={styles.Title}>{booking.title}</h2>
      <div>
        <p>{writeDate(start, 'weekday with year')}</p>
        <p>
          {lightFormat(start, 'HH:mm')} • {other.firstName}
        </p>
      </div>
      <Link to="/schedule/" replace>
        {t('ManageBooking.Page.backToOverview')}
      </Link>
    </header>
  );
}
