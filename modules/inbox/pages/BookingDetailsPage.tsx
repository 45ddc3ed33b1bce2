import { browserHistory } from 'core/navigation/history';
import { useIsOverPage, useLocation, useParams } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { BookingDetailsContainer } from 'modules/booking/components/details/BookingDetailsContainer';
import { InboxGate } from '../components/InboxGate';

/** One booking by itself, with the way back to where it was opened. */
export default function BookingDetailsPage() {
  const { bookingId } = useParams<{ bookingId: string }>();
  const { state } = useLocation();
  const isOverPage = useIsOverPage();
  const hasWayBack = !isOverPage && !!(state?.returnUrl || state?.showBack);
  const details = <BookingDetailsContainer bookingId={bookingId} />;
  return (
    <InboxGate of="messages">
      {hasWayBack && <TopBar onBack={() => browserHistory.goBack(state?.returnUrl)} />}
      {isOverPage ? details : <Page>{details}</Page>}
    </InboxGate>
  );
}
