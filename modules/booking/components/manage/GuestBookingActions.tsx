/*
 * Shows a guest the summary of a booking with two actions below it, rescheduling and cancelling.
 * Whether the date can be changed is decided here and passed down as isDisabled, while
 * GuestCancellation judges by itself what the booking's status still allows. That is why only the
 * first action is ever marked as disabled.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { isOnline } from 'modules/booking/trip-values';
import { CancellationPolicyLink } from '../trip/CancellationPolicyLink';
import { BookingSummary } from './BookingSummary';
import { GuestCancellation } from './GuestCancellation';
import styles from './Manage.module.css';
import { ManageAction } from './ManageAction';

/** What the guest of a booking can change. */
export function GuestBookingActions({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const isHeldOnline = isOnline(booking);
  // An online booking can't be moved here, even if isReschedulable is true. The three branches
  // below exclude each other: the link if this is true, one reason for a booking that isn't
  // online, and another for one that is.
  const canReschedule = booking.isReschedulable && !isHeldOnline;
  return (
    <>
      <BookingSummary booking={booking} other={booking.host} />
      <div className={styles.Actions}>
        <ManageAction
          title={t('UserEnvironment.ActionText.reschedule')}
          text={t('ManageBooking.Reschedule.instantly')}
          isDisabled={!canReschedule}
        >
          {canReschedule && (
            <LinkButton to={`/reschedule/${booking.id}/date-time/`} data-test-id="RescheduleBookingButton">
              {t('ManageBooking.Reschedule.checkAvailability')}
            </LinkButton>
          )}
          {!canReschedule && !isHeldOnline && <p>{t('ManageBooking.Reschedule.notPossible')}</p>}
          {!canReschedule && isHeldOnline && (
            <p>
              {t('ManageBooking.Reschedule.notOnline')} {t('ManageBooking.Reschedule.notOnlineChat')}
            </p>
          )}
        </ManageAction>
        <ManageAction title={t('UserEnvironment.ActionText.cancelBooking')}>
          <GuestCancellation booking={booking} />
          <CancellationPolicyLink reader="guests" />
        </ManageAction>
      </div>
    </>
  );
}
