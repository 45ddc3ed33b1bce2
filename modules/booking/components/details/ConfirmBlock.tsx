/*
 * Offers a host two answers to a request. Confirming is sent at the first press, rejecting after a
 * second question. Both go through the same change object, which brings the running state and the
 * error, so one answer blocks the buttons of the other. That object is owned by the parent, so an
 * error outlives this block when a new status removes it.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { useInbox } from 'modules/conversations/use-inbox';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Strong } from 'modules/ui/components/text/Strong';
import type { BookingChange } from 'modules/booking/use-booking-change';
import { WarningLine } from '../manage/ManageAction';
import styles from './Details.module.css';

/** Lets a host say yes or no to a booking request. It gives way once the booking has another status. */
export function ConfirmBlock({ booking: { id }, change }: { booking: Booking; change: BookingChange }) {
  const { t } = useTranslation();
  const { confirmBooking, rejectBooking } = useInbox().actions.bookings;
  const { run, isRunning, error } = change;
  // Opens the question and sends nothing by itself. Going back is just setting it to false.
  const [isRejecting, setIsRejecting] = useState(false);
  const confirm = () =>
    run({
      send: () => confirmBooking({ id }),
      // A booking that isn't there gives undefined here and so doesn't count as confirmed.
      isMade: (now) => now?.status === 'CONFIRMED',
      outcome: 'Common.BookingStatuses.bookingConfirmed',
    });
  const reject = () =>
    run({
      send: () => rejectBooking({ id }),
      // Two statuses count as a rejection, so a request that ends as cancelled by the host is
      // taken as done too.
      isMade: (now) => now?.status === 'REJECTED' || now?.status === 'CANCELLEDBYHOST',
      outcome: 'Common.BookingStatuses.bookingRequestRejected',
    });
  if (isRejecting) {
    // A div takes focus from a script once it has a tabIndex, and -1 keeps it out of the tab
    // order. The pressed button has gone by now, so the focus needs a new place.
    return (
      <div ref={takeFocus} tabIndex={-1} className={styles.Question}>
        <Strong>{t('UserEnvironment.ModalContent.areYourSureReject')}</Strong>
        <WarningLine>{t('BookingDetails.Status.rejectWarning')}</WarningLine>
        <ValidationError error={error} />
        <div className={styles.Buttons}>
          <Button invertedBorder isLoading={isRunning} onClick={onSinglePress(() => void reject())}>
            {t('BookingDetails.Status.yesReject')}
          </Button>
          <Button invertedBorder disabled={isRunning} onClick={() => setIsRejecting(false)}>
            {t('BookingDetails.Status.no')}
          </Button>
        </div>
      </div>
    );
  }
  // The error has a place in both views, since a failed rejection can still be read after going
  // back.
  return (
    <>
      <h2>{t('UserEnvironment.Common.actionRequired')}</h2>
      <p>{t('BookingDetails.Status.requestReceived')}</p>
      <ValidationError error={error} />
      <div className={styles.Buttons}>
        <Button isLoading={isRunning} onClick={() => void confirm()}>
          {t('BookingDetails.Status.confirm')}
        </Button>
        <Button invertedBorder disabled={isRunning} onClick={() => setIsRejecting(true)}>
          {t('BookingDetails.Status.reject')}
        </Button>
      </div>
    </>
  );
}
