/*
 * Chooses the one thing that the header asks of the viewer. A host with an unconfirmed request
 * gets the two answers, and everybody else goes on to the next step. There the order of the checks
 * sets the priority: waiting for the host, then a review, then an open offer. Many bookings match
 * none of these and show no step.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import type { BookingRole } from 'modules/booking/booking-roles';
import { AppReviewTrigger, triggerAppReview } from 'modules/device/app-review';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { isUnconfirmed } from 'modules/booking/trip-progress';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { ConfirmBlock } from './ConfirmBlock';
import styles from './Details.module.css';

interface Props {
  booking: Booking;
  role: BookingRole;
}

/** What is to be done about a booking now, and by whom. */
export function StatusActions({ booking, role }: Props) {
  // Kept here and not in the block with the buttons, because that block disappears with the status
  // while the error still has to be shown.
  const change = useBookingChange(booking);
  if (role === 'host' && isUnconfirmed(booking.status)) {
    return (
      <div className={styles.Actions}>
        <ConfirmBlock booking={booking} change={change} />
      </div>
    );
  }
  return (
    <>
      {/* Why the last press came to nothing, also when there is nothing left to press. */}
      <ValidationError error={change.error} />
      <NextStep booking={booking} role={role} />
    </>
  );
}

/** What follows once the host has said yes or no. Fellows can only wait. */
function NextStep({ booking, role }: Props) {
  const { t } = useTranslation();
  const isHosting = role === 'host';
  const { id, status, guest_id, can_be_reviewed } = booking;
  // Hosts were dealt with before, so this line is read by guests and fellows.
  if (isUnconfirmed(status)) {
    return (
      <div className={styles.Actions}>
        <p>{t('BookingDetails.Status.waitingForHost')}</p>
      </div>
    );
  }
  // Has to come after the waiting text, which fellows may read, and before the steps that they
  // can't take.
  if (role === 'fellow') return null;
  // Goes before the offer. The host is sent to the chat to remind the guest, and the guest to the
  // review form.
  if (can_be_reviewed) {
    return (
      <div className={styles.Actions}>
        {isHosting ? (
          <>
            <p>{t('BookingDetails.Status.remindToReview')}</p>
            <LinkButton to={`/messages/${guest_id}/`}>{t('UserEnvironment.ActionText.goToChat')}</LinkButton>
          </>
        ) : (
          <>
            <p>{t('UserEnvironment.BookingDetailsContent.memorableExperienceWriteAReview')}</p>
            <p>{t('UserEnvironment.BookingDetailsContent.readyShareStory')}</p>
            <LinkButton to={`/manage/review/${id}/`} onClick={() => triggerAppReview(AppReviewTrigger.REVIEW_GIVEN)}>
              {t('ReviewPage.ReviewForm.writeAReview')}
            </LinkButton>
          </>
        )}
      </div>
    );
  }
  // A confirmed booking that can't be reviewed yet ends here, with nothing to do for either side.
  if (status !== 'PROPOSAL') return null;
  // The same offer from two sides: the host reads that it was sent, the guest can go on to book
  // it.
  return (
    <div className={styles.Actions}>
      {isHosting ? (
        <p>{t('BookingDetails.Status.offerSent')}</p>
      ) : (
        <>
          <p>{t('BookingDetails.Status.offerReceived')}</p>
          <LinkButton gradient to={`/booking/${id}/`}>
            {t('UserEnvironment.ActionText.bookNow')}
          </LinkButton>
        </>
      )}
    </div>
  );
}
