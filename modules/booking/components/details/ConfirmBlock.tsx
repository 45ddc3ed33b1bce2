import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useInbox } from 'modules/conversations/use-inbox';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Strong } from 'modules/ui/components/text/Strong';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { WarningLine } from '../manage/ManageAction';
import styles from './Details.module.css';

/** Lets a host say yes or no to a booking request. It gives way once the booking has another status. */
export function ConfirmBlock({ bookingId: id }: { bookingId: string }) {
  const { t } = useTranslation();
  const { confirmBooking, rejectBooking } = useInbox().actions.bookings;
  const { run, isRunning, error } = useBookingChange(id);
  const [isRejecting, setIsRejecting] = useState(false);
  if (isRejecting) {
    return (
      <div ref={takeFocus} tabIndex={-1} className={styles.Question}>
        <Strong>{t('UserEnvironment.ModalContent.areYourSureReject')}</Strong>
        <WarningLine>{t('BookingDetails.Status.rejectWarning')}</WarningLine>
        <ValidationError error={error} />
        <div className={styles.Buttons}>
          <Button
            invertedBorder
            isLoading={isRunning}
            onClick={onSinglePress(() => void run(() => rejectBooking({ id }), 'Common.BookingStatuses.bookingRequestRejected'))}
          >
            {t('BookingDetails.Status.yesReject')}
          </Button>
          <Button invertedBorder disabled={isRunning} onClick={() => setIsRejecting(false)}>
            {t('BookingDetails.Status.no')}
          </Button>
        </div>
      </div>
    );
  }
  return (
    <>
      <h2>{t('UserEnvironment.Common.actionRequired')}</h2>
      <p>{t('BookingDetails.Status.requestReceived')}</p>
      <ValidationError error={error} />
      <div className={styles.Buttons}>
        <Button
          isLoading={isRunning}
          onClick={() => void run(() => confirmBooking({ id }), 'Common.BookingStatuses.bookingConfirmed')}
        >
          {t('BookingDetails.Status.confirm')}
        </Button>
        <Button invertedBorder disabled={isRunning} onClick={() => setIsRejecting(true)}>
          {t('BookingDetails.Status.reject')}
        </Button>
      </div>
    </>
  );
}
