/*
 * Shows the booking whose id is in the address. Whether there is a bar with a way back depends on
 * the state that came with the navigation, so the same address can look different when it is
 * opened directly.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage, useLocation, useParams } from 'core/navigation/router';
import { BookingDetailsContainer } from 'modules/booking/components/details/BookingDetailsContainer';
import { Page } from 'modules/page/components/Page';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { InboxGate } from '../components/InboxGate';
import styles from './BookingDetailsPage.module.css';

/** One booking by itself. Opened from another page, it covers the screen and offers the way back. */
export default function BookingDetailsPage() {
  const { t } = useTranslation();
  const { bookingId } = useParams<{ bookingId: string }>();
  const { state } = useLocation();
  const isOverPage = useIsOverPage();
  // One of the two entries in the state is enough. With showBack alone, goBack is called without
  // an address. A page that already lies over another gets neither bar nor cover.
  const hasWayBack = !isOverPage && !!(state?.returnUrl || state?.showBack);
  return (
    <InboxGate of="messages">
      <div className={hasWayBack ? styles.Cover : undefined}>
        {hasWayBack && <TopBar onBack={() => browserHistory.goBack(state?.returnUrl)} />}
        <Page title={t('Navbar.Buttons.bookings')}>
          <BookingDetailsContainer bookingId={bookingId} />
        </Page>
      </div>
    </InboxGate>
  );
}
