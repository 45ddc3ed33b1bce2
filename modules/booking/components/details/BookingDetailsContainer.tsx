/*
 * Fetches what the details pane needs and chooses between the pane, a loading sign and an error.
 * The account comes first, then the booking, then the other guests, since their number depends on
 * the booking. For a partner's booking the list of guests also yields the main guest, so the pane
 * waits for it. For other bookings the pane appears at once and the crew follows.
 */
import type { ComponentProps } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import type { Booking } from 'core/records/booking';
import { useAccount } from 'modules/auth/use-account';
import { isByPartner } from 'modules/booking/booking-roles';
import { useHeldBooking } from 'modules/booking/use-held-booking';
import { useOtherGuests } from 'modules/booking/use-other-guests';
import { Button } from 'modules/ui/components/buttons/Button';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Strong } from 'modules/ui/components/text/Strong';
import { BookingDetails } from './BookingDetails';
import styles from './Details.module.css';

type Heading = Pick<ComponentProps<typeof BookingDetails>, 'heading'>;

/** Shows a booking to whoever is logged in, and follows what becomes of it. It takes the width that it is given. */
export function BookingDetailsContainer({ bookingId, heading }: { bookingId: string } & Heading) {
  const { account } = useAccount();
  // The key starts the component afresh for another booking, so no state of the previous one is
  // carried over.
  return account && <HeldBookingDetails key={bookingId} bookingId={bookingId} account={account} heading={heading} />;
}

function HeldBookingDetails({ bookingId, account, heading }: { bookingId: string; account: Account } & Heading) {
  const { t } = useTranslation();
  const { data: booking, status, isLost, retry } = useHeldBooking(bookingId);
  // A booking at hand goes before status and loss. One that gets lost while it is open therefore
  // stays on screen, marked as lost.
  if (booking) return <DetailsWithCrew booking={booking} account={account} isLost={isLost} heading={heading} />;
  if (status === LOADING_STATUS.LOADING) return <LoadingDots />;
  // Trying again is offered for a failure, but not for a booking that this account can't see.
  return (
    <div role="alert" className={styles.Failed}>
      <Strong>{t(isLost ? 'ManageBooking.Page.notFound' : 'BookingDetails.Header.error')}</Strong>
      {isLost ? (
        <p>{t('ReviewPage.Header.notInAccount')}.</p>
      ) : (
        <Button size="S" invertedBorder onClick={retry}>
          {t('Errors.tryAgain')}
        </Button>
      )}
    </div>
  );
}

function DetailsWithCrew(props: { booking: Booking; account: Account; isLost: boolean } & Heading) {
  const { booking } = props;
  // With 3 adults, a partner's booking asks for 3 places and any other for 2, because there the
  // guest who booked is one of the 3.
  const { number_of_adults } = booking;
  // Who books for others doesn't come along: the list begins with the main guest.
  const crew = useOtherGuests(booking.id, isByPartner(booking) ? number_of_adults : number_of_adults - 1);
  if (!isByPartner(booking)) {
    return <BookingDetails {...props} mainGuest={booking.guest} crew={crew} />;
  }
  // No places and no retry means still loading. After a failure there is a retry, so the pane is
  // shown with an empty crew and the partner as main guest.
  if (!crew.places && !crew.retry) return <LoadingDots />;
  const [first, ...places] = crew.places ?? [];
  // Until the partner says who comes, the host can at least reach the partner.
  const mainGuest = first?.guest.firstName ? first.guest : booking.guest;
  // The places are replaced by those after the first, so the main guest isn't listed twice. The
  // rest of the crew, such as its retry, is kept.
  return <BookingDetails {...props} mainGuest={mainGuest} crew={{ ...crew, places }} />;
}
