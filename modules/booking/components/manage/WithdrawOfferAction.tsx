import { useTranslation } from 'core/i18n/use-translation';
import { useInbox } from 'modules/conversations/use-inbox';
import { Link } from 'modules/ui/components/buttons/Link';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { ConfirmButton } from './ConfirmButton';

/** Takes back an offer that the guest hasn't accepted yet. */
export function WithdrawOfferAction({ bookingId, updateLink }: { bookingId: string; updateLink: string }) {
  const { t, rich } = useTranslation();
  const { withdrawOffer } = useInbox().actions.bookings;
  const { run, isRunning, error } = useBookingChange(bookingId);
  return (
    <>
      <p>
        {rich('ManageBooking.Offer.keepInMind', {
          update: <Link to={updateLink}>{t('ManageBooking.Offer.update')}</Link>,
        })}
      </p>
      <ValidationError error={error} />
      <ConfirmButton
        confirmLabel={t('ManageBooking.Offer.confirmWithdraw')}
        isLoading={isRunning}
        onConfirm={() => void run(() => withdrawOffer({ id: bookingId }), 'Common.BookingStatus.withdrawn')}
      >
        {t('UserEnvironment.ModalContent.withdrawOffer')}
      </ConfirmButton>
    </>
  );
}
