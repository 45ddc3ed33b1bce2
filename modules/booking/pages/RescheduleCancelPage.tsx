/*
 * Shows the outcome of a booking after the search for another date, read from the booking itself.
 * Outcome checks the status first: a cancelled booking gets the news about the refund, another one
 * its title and current status. Both lead on to the booking's details.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { BookingStatus } from '../components/BookingStatus';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { CancellationOutcome } from '../components/manage/CancellationOutcome';
import { RescheduleHost } from '../components/reschedule/RescheduleHost';
import { isRefunded } from '../refund';

/** Tells a guest for whom no other date was found what becomes of the booking and of the payment. */
export default function RescheduleCancelPage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  return (
    <ForGuest>
      <Page column="none" title={t('Common.BookingStatuses.bookingCancelled')}>
        <HeldBooking id={bookingId}>{(booking) => <Outcome booking={booking} />}</HeldBooking>
      </Page>
    </ForGuest>
  );
}

function Outcome({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  // Null when the page is reached without navigation state. ReschedulePage passes refunded: true
  // when the host has cancelled.
  const state = useLocation().state as { refunded?: boolean } | null;
  // Matches by prefix, so CANCELLEDBYGUEST and CANCELLEDBYHOST both count.
  const isCancelled = booking.status.startsWith('CANCELLED');
  const toDetails = (
    <LinkButton to={`/schedule/${booking.id}/details/`} replace>
      {t('UserEnvironment.ActionText.seeBookingDetails')}
    </LinkButton>
  );
  // A refunded flag of true wins over the record. When it is false or absent, isRefunded decides
  // from the status and the dates.
  return (
    <MessagePage title={isCancelled ? t('Common.BookingStatuses.bookingCancelled') : booking.title} actions={toDetails}>
      <RescheduleHost trip={booking} />
      {isCancelled ? (
        <CancellationOutcome isRefunded={state?.refunded || isRefunded(booking)} />
      ) : (
        <BookingStatus booking={booking} />
      )}
    </MessagePage>
  );
}
