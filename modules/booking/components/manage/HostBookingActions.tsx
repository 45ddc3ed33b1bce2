/*
 * Shows a host the summary of a booking and what can still be done with it: update or withdraw an
 * offer, ask the guest for another date, or cancel. The booking's status, its transfer and whether
 * it is online decide which of these are possible. Rescheduling and cancelling stay in view when
 * they aren't, with a reason or the status in place of the button. The state that must outlast a
 * single action, the withdrawal and which action is open, is held here and handed down.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { isOnline } from 'modules/booking/trip-values';
import { useBookingChange, type BookingChange } from 'modules/booking/use-booking-change';
import { BookingStatus } from '../BookingStatus';
import { BookingSummary } from './BookingSummary';
import { HostCancellation } from './HostCancellation';
import styles from './Manage.module.css';
import { ManageAction, WarningLine } from './ManageAction';
import { RescheduleRequestForm } from './RescheduleRequestForm';
import { WithdrawOfferAction } from './WithdrawOfferAction';

interface Props {
  booking: Booking;
  /** The booking goes on with another host. */
  isTransferred: boolean;
}

/** What the host of a booking can change. */
export function HostBookingActions({ booking, isTransferred }: Props) {
  const { t, rich } = useTranslation();
  // Held here and not in OfferActions, which disappears as soon as the booking is no longer a
  // PROPOSAL. If the withdrawal fails because the offer has changed its status, the
  // ValidationError that takes the place of OfferActions can still show why.
  const withdrawal = useBookingChange(booking);
  // One value for both actions, so at most one is open and opening one closes the other. Closing
  // unmounts what was open: a cancellation that is opened again starts with its button unpressed.
  // Both are closed at first.
  const [open, setOpen] = useState<'reschedule' | 'cancel'>();
  const isHeldOnline = isOnline(booking);
  // A PROPOSAL can't be cancelled here, only withdrawn through OfferActions.
  const canCancel = !isTransferred && booking.status === 'CONFIRMED';
  // All three must hold. A reschedulable booking that is held online gives false and shows the two
  // texts about online bookings; one that is transferred but not online shows notPossible. The
  // form below depends on this too, so it disappears if the booking stops being reschedulable
  // while the form is open.
  const canReschedule = booking.isReschedulable && !isTransferred && !isHeldOnline;
  return (
    <>
      <BookingSummary booking={booking} other={booking.guest} isTransferred={isTransferred} />
      {booking.status === 'PROPOSAL' && !isTransferred ? (
        <OfferActions bookingId={booking.id} withdrawal={withdrawal} />
      ) : (
        <ValidationError error={withdrawal.error} />
      )}
      <div className={styles.Actions}>
        <ManageAction
          title={t('ManageBooking.Reschedule.request')}
          text={t('ManageBooking.Reschedule.requestText')}
          isDisabled={!canReschedule}
        >
          <WarningLine>
            {t('ManageBooking.Reschedule.agendaUpToDate')}
            <br />
            {rich('ManageBooking.Reschedule.updateAgenda', {
              here: (
                <Link to="/host-agenda/" replace>
                  {t('UserEnvironment.BookingDetailsContent.clickHereLink')}
                </Link>
              ),
            })}
          </WarningLine>
          {canReschedule && open === 'reschedule' && <RescheduleRequestForm booking={booking} />}
          {canReschedule && open !== 'reschedule' && (
            <Button data-test-id="RescheduleBookingButton" onClick={() => setOpen('reschedule')}>
              {t('ManageBooking.Reschedule.requestButton')}
            </Button>
          )}
          {!canReschedule && !isHeldOnline && <p>{t('ManageBooking.Reschedule.notPossible')}</p>}
          {!canReschedule && isHeldOnline && (
            <>
              <p>{t('ManageBooking.Reschedule.notOnlineForHost')}</p>
              <p>{t('ManageBooking.Reschedule.notOnlineForHostAgree')}</p>
            </>
          )}
        </ManageAction>
        <ManageAction
          title={t('UserEnvironment.ActionText.cancelBooking')}
          text={t('ManageBooking.Cancel.lastResort')}
          isDisabled={!canCancel}
        >
          {canCancel ? (
            <HostCancellation booking={booking} isOpen={open === 'cancel'} onOpen={() => setOpen('cancel')} />
          ) : (
            <BookingStatus booking={booking} isTransferred={isTransferred} />
          )}
        </ManageAction>
      </div>
    </>
  );
}

/** For an offer that the guest hasn't accepted yet. */
function OfferActions({ bookingId, withdrawal }: { bookingId: string; withdrawal: BookingChange }) {
  const { t } = useTranslation();
  // Used twice: by the button here, and by the link with which WithdrawOfferAction suggests an
  // update before the offer is taken back.
  const updateLink = `/update-personalized-offer/${bookingId}/overview/`;
  return (
    <div className={styles.Actions}>
      <ManageAction title={t('UserEnvironment.ActionText.updateOffer')} text={t('ManageBooking.Offer.updateText')}>
        <LinkButton to={updateLink}>{t('UserEnvironment.ActionText.updateOffer')}</LinkButton>
      </ManageAction>
      <ManageAction title={t('UserEnvironment.ModalContent.withdrawOffer')} text={t('ManageBooking.Offer.withdrawText')}>
        <WithdrawOfferAction bookingId={bookingId} updateLink={updateLink} change={withdrawal} />
      </ManageAction>
    </div>
  );
}
