/*
 * Sends each person of a booking to the actions that belong to their role. HeldBooking provides
 * the booking and whether it is lost to the viewer, and ActionsOfViewer works out the role by
 * comparing the account's id with those of guest and host. The role then decides both the address
 * and the component shown.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { useAccount } from 'modules/auth/use-account';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { Page } from 'modules/page/components/Page';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { GuestBookingActions } from '../components/manage/GuestBookingActions';
import { HostBookingActions } from '../components/manage/HostBookingActions';

/** Where the two people of a booking change it, each in their own way. */
export default function ManageBookingPage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  return (
    <ForGuest>
      <AppTopBar above="/schedule/" />
      <Page column="narrow" title={t('ManageBooking.Page.heading')} heading={t('ManageBooking.Page.heading')}>
        <HeldBooking key={bookingId} id={bookingId}>
          {(booking, isLost) => <ActionsOfViewer booking={booking} isLost={isLost} />}
        </HeldBooking>
      </Page>
    </ForGuest>
  );
}

function ActionsOfViewer({ booking, isLost }: { booking: Booking; isLost: boolean }) {
  const { t } = useTranslation();
  const accountId = useAccount().account?.id;
  const { pathname } = useLocation();
  const isGuest = accountId === booking.guest_id;
  // Who has handed a booking on is still the host in the record that was read before.
  const isHost = accountId === booking.host_id || accountId === booking.host.id;
  if (!isGuest && !isHost) return <p>{t('ManageBooking.Page.notYours')}</p>;
  // Being the guest comes first if an account matches both. For a booking "7", a guest at
  // /manage-booking/7/ is sent to /manage-booking/7/guest/, and so is one who opens the host's
  // address. Once the path ends that way, the redirect is no longer rendered, which keeps it from
  // repeating.
  const address = `/manage-booking/${booking.id}/${isGuest ? 'guest' : 'host'}/`;
  return (
    <>
      {!pathname.endsWith(address) && <Redirect to={address} />}
      {isGuest ? (
        <GuestBookingActions booking={booking} />
      ) : (
        <HostBookingActions booking={booking} isTransferred={isLost || accountId !== booking.host_id} />
      )}
    </>
  );
}
