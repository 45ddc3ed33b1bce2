/*
 * Confirms a new date from two sources. The date and time come from the navigation state of the
 * step before, and the booking that HeldBooking provides only supplies what RescheduleHost shows.
 * Without a date in that state the page goes to the booking's details instead.
 */
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Strong } from 'modules/ui/components/text/Strong';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { RescheduleHost } from '../components/reschedule/RescheduleHost';

/** What the guest has chosen. The booking's record may still be the one from before. */
interface Moved {
  /**
   * Doubles as the sign that there was a change: the page redirects when it is missing or empty.
   */
  date: string;
  /**
   * Printed as it comes, right after the formatted date. Nothing here checks or converts it.
   */
  time: string;
}

/** Tells when a booking is from now on. */
export default function RescheduleSuccessPage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  const title = t('UserEnvironment.CancellationModal.rescheduleSuccessSubtitle');
  // The cast checks nothing at run time. Null stands for an entry without state, hence the
  // optional access that follows.
  const moved = useLocation().state as Moved | null;
  // Opened by its address, it would tell of a change that nobody has made.
  if (!moved?.date) return <Redirect to={`/schedule/${bookingId}/details/`} />;
  const toDetails = (
    <LinkButton to={`/schedule/${bookingId}/details/`}>{t('UserEnvironment.ActionText.seeBookingDetails')}</LinkButton>
  );
  return (
    <ForGuest>
      <Page column="none" title={title}>
        <MessagePage title={<span data-test-id="RescheduleSuccessTitle">{title}</span>} actions={toDetails}>
          <HeldBooking id={bookingId}>{(booking) => <NewDate booking={booking} moved={moved} />}</HeldBooking>
        </MessagePage>
      </Page>
    </ForGuest>
  );
}

/**
 * Takes date and time from moved, not from the booking, so an older record can't bring the former
 * date back onto the page.
 */
function NewDate({ booking, moved: { date, time } }: { booking: Booking; moved: Moved }) {
  const { t, rich } = useTranslation();
  // Formats the date alone, with its year.
  const writeDate = useDateText();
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
