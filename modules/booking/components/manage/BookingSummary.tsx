import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { getBookingStart } from 'modules/booking/booking-start';
import { Link } from 'modules/ui/components/buttons/Link';
import { BookingStatus } from '../BookingStatus';
import styles from './Manage.module.css';

/** Which booking it is that is changed. */
export function BookingSummary({ booking, isTransferred }: { booking: Booking; isTransferred?: boolean }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  return (
    <header className={styles.Summary}>
      <BookingStatus booking={booking} isTransferred={isTransferred} />
      <h2 className={styles.Title}>{booking.title}</h2>
      <p>{writeDate(getBookingStart(booking), 'weekday with year')}</p>
      <Link to="/schedule/" replace>
        {t('ManageBooking.Page.backToOverview')}
      </Link>
    </header>
  );
}
