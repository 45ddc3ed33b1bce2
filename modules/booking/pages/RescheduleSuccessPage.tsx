import { lightFormat, parseISO } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Strong } from 'modules/ui/components/text/Strong';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { RescheduleHost } from '../components/reschedule/RescheduleHost';

/** Tells when a booking is from now on. */
export default function RescheduleSuccessPage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  const title = t('UserEnvironment.CancellationModal.rescheduleSuccessSubtitle');
  const toDetails = (
    <LinkButton to={`/schedule/${bookingId}/details/`}>{t('UserEnvironment.ActionText.seeBookingDetails')}</LinkButton>
  );
  return (
    <ForGuest>
      <Page column="none" title={title}>
        <MessagePage title={<span data-test-id="RescheduleSuccessTitle">{title}</span>} actions={toDetails}>
          <HeldBooking id={bookingId}>{(booking) => <NewDate booking={booking} />}</HeldBooking>
        </MessagePage>
      </Page>
    </ForGuest>
  );
}

function NewDate({ booking }: { booking: Booking }) {
  const { t, rich } = useTranslation();
  const writeDate = useDateText();
  // The record may still be the one from before.
  const moved = useLocation().state as { date?: string; time?: string } | null;
  const { date = booking.trip_date, time = lightFormat(parseISO(booking.trip_date), 'HH:mm') } = moved ?? {};
  return (
    <>
      <RescheduleHost trip={booking} />
      <p>{t('UserEnvironment.CancellationModal.rescheduleSuccess')}</p>
      <p>
        {rich('UserEnvironment.CancellationModal.rescheduledTo', {
          datetime: (
            <Strong weight="semi-bold">
              {writeDate(date, 'day with year')} {time}
            </Strong>
          ),
        })}
      </p>
    </>
  );
}
