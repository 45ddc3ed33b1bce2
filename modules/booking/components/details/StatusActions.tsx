import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import type { BookingRole } from 'modules/booking/booking-roles';
import { AppReviewTrigger, triggerAppReview } from 'modules/device/app-review';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { ConfirmBlock } from './ConfirmBlock';
import styles from './Details.module.css';

/** What is to be done about a booking now, and by whom. Fellows can only wait. */
export function StatusActions({ booking, role }: { booking: Booking; role: BookingRole }) {
  const { t } = useTranslation();
  const isHosting = role === 'host';
  const { id, status, guest_id, can_be_reviewed } = booking;
  if (status === 'UNCONFIRMED' || status === 'PAIDPROPOSAL') {
    return (
      <div className={styles.Actions}>
        {isHosting ? <ConfirmBlock bookingId={id} /> : <p>{t('BookingDetails.Status.waitingForHost')}</p>}
      </div>
    );
  }
  if (role === 'fellow') return null;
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
  if (status !== 'PROPOSAL') return null;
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
