/*
 * Lets a host take back an offer, after a text that links to updating it instead. The second press
 * of the ConfirmButton runs the withdrawal through a change that the parent owns, so its state
 * isn't lost when this component goes away with the offer.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useInbox } from 'modules/conversations/use-inbox';
import { Link } from 'modules/ui/components/buttons/Link';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import type { BookingChange } from 'modules/booking/use-booking-change';
import { ConfirmButton } from './ConfirmButton';

interface Props {
  bookingId: string;
  updateLink: string;
  change: BookingChange;
}

/** Takes back an offer that the guest hasn't accepted yet. */
export function WithdrawOfferAction({ bookingId, updateLink, change }: Props) {
  const { t, rich } = useTranslation();
  const { withdrawOffer } = useInbox().actions.bookings;
  const { run, isRunning, error } = change;
  const withdraw = () =>
    run({
      send: () => withdrawOffer({ id: bookingId }),
      // Only a booking that is there with the status DELETED counts as withdrawn. If there is
      // none, the comparison is false, unlike in HostCancellation, where a missing booking counts
      // as done.
      isMade: (now) => now?.status === 'DELETED',
      outcome: 'Common.BookingStatus.withdrawn',
    });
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
        onConfirm={() => void withdraw()}
      >
        {t('UserEnvironment.ModalContent.withdrawOffer')}
      </ConfirmButton>
    </>
  );
}
