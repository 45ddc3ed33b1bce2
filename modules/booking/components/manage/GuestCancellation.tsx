/*
 * Carries a guest's cancellation from the first question to what becomes of the payment, with the
 * booking's status choosing the view. A confirmed booking gets a question, then the refund terms
 * and the button that sends the cancellation. No state here records that it went through: the
 * result appears once the booking prop itself has a cancelled status.
 */
import { format } from 'date-fns';
import { useState } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { useInbox } from 'modules/conversations/use-inbox';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Strong } from 'modules/ui/components/text/Strong';
import { getRefundDeadline, isRefunded } from 'modules/booking/refund';
import { isOnline } from 'modules/booking/trip-values';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { BookingStatus } from '../BookingStatus';
import { CancellationOutcome } from './CancellationOutcome';
import styles from './Manage.module.css';

/** Lets a guest call a confirmed booking off, and then tells what becomes of the payment. */
export function GuestCancellation({ booking }: { booking: Booking }) {
  if (booking.status === 'CONFIRMED') return <CancelBooking booking={booking} />;
  // The prefix covers the several kinds of cancellation, such as CANCELLEDBYGUEST and
  // CANCELLEDBYHOST. A status that is neither confirmed nor cancelled, such as PROPOSAL, renders
  // nothing.
  return booking.status.startsWith('CANCELLED') ? <Cancelled booking={booking} /> : null;
}

/**
 * Asks in two steps: the first press only sets isConfirming, which swaps the button for the refund
 * terms and the button that sends. Nothing sets it back, so the terms stay open, with any error
 * above the button, until the component unmounts.
 */
function CancelBooking({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const { cancelBooking } = useInbox().actions.bookings;
  const { run, isRunning, error } = useBookingChange(booking);
  const [isConfirming, setIsConfirming] = useState(false);
  const cancel = () =>
    run({
      send: () => cancelBooking({ id: booking.id, isHosting: false }),
      // Goes by the prefix and not by who cancelled, so a booking that the host called off in the
      // meantime counts as well. If there is no booking, the result is false.
      isMade: (now) => !!now?.status.startsWith('CANCELLED'),
      outcome: 'Common.BookingStatuses.bookingCancelled',
    });
  return (
    <>
      <p>
        {t('UserEnvironment.CancellationModal.doYouWantToCancel')}
        {booking.isReschedulable && !isOnline(booking) && ` ${t('UserEnvironment.CancellationModal.didYouTryReschedule')}`}
      </p>
      {isConfirming ? (
        <div ref={takeFocus} tabIndex={-1} className={styles.Appears}>
          <RefundPolicy booking={booking} />
          <ValidationError error={error} />
          <Button
            invertedBorder
            data-test-id="CancelBookingButton"
            isLoading={isRunning}
            onClick={onSinglePress(() => void cancel())}
          >
            {t('ManageBooking.Cancel.confirm')}
          </Button>
        </div>
      ) : (
        <Button invertedBorder data-test-id="CancelBookingButton" onClick={() => setIsConfirming(true)}>
          {t('UserEnvironment.ActionText.cancelBooking')}
        </Button>
      )}
    </>
  );
}

/** Until when the payment is given back. */
function RefundPolicy({ booking }: { booking: Booking }) {
  const { t, language } = useTranslation();
  const writeDate = useDateText();
  if (booking.is_same_day_booking) return <p>{t('UserEnvironment.CancellationModal.sameDayBookingCancellationPolicy')}</p>;
  // There may be no deadline. Then only the general first paragraph is shown, without a date or
  // time zone.
  const deadline = getRefundDeadline(booking);
  // English gets the day in figures, year first, and other languages get it as useDateText writes
  // it. With the time added below, an English reader sees 2024-05-03 14:30.
  const day = deadline && (language === 'en' ? format(deadline, 'yyyy-MM-dd') : writeDate(deadline, 'day with year'));
  return (
    <>
      <p>{t('UserEnvironment.CancellationModal.generalCancellationPolicy1')}</p>
      {deadline && (
        <>
          <p>
            {t('UserEnvironment.CancellationModal.generalCancellationPolicy2', {
              date: `${day} ${format(deadline, 'HH:mm')}`,
              timeZone: booking.time_zone,
            })}
          </p>
          <p>{t('UserEnvironment.CancellationModal.generalCancellationPolicy3')}</p>
        </>
      )}
    </>
  );
}

function Cancelled({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  // These two statuses get the outcome for the payment, while CANCELLEDBYHOST has its own text.
  // Another cancelled status shows no more than the status and the heading.
  const isByGuest = ['CANCELLEDBYGUEST', 'CANCELLEDBYCOUPON'].includes(booking.status);
  return (
    <div className={styles.Appears}>
      <BookingStatus booking={booking} />
      <Strong>{t('Common.BookingStatuses.bookingCancelled')}</Strong>
      {booking.status === 'CANCELLEDBYHOST' && (
        <p>
          {t('UserEnvironment.BookingDetailsContent.bookingCancelledByHost')}{' '}
          {t('UserEnvironment.BookingDetailsContent.ofCoursePaymentRefunded')}
        </p>
      )}
      {isByGuest && <CancellationOutcome isRefunded={isRefunded(booking)} />}
    </div>
  );
}
