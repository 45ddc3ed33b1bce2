/*
 * Tells what happened to a booking and links to the next step. The heading comes from the status
 * the message was sent with, whereas the step also depends on the booking's present status, which
 * is read from the inbox state and fetched if it isn't there. An old message therefore keeps its
 * heading but stops asking for something already done.
 */
import { useEffect } from 'react';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { Account } from 'core/records/account';
import type { InboxMessage } from 'core/records/message';
import { isUnconfirmed } from 'modules/booking/trip-progress';
import { useInbox } from 'modules/conversations/use-inbox';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { useBookingState } from 'modules/inbox/use-contact-list-path';
import styles from './AutomaticMessage.module.css';

/**
 * The same status can read differently for guest and host: a PROPOSAL was received by the one and
 * sent by the other. Where nothing fits, as for a guest with an unconfirmed booking, the entry has
 * no heading.
 */
function titleOf(status: InboxMessage['trip_status'], isGuest: boolean): TextKey | undefined {
  if (status === 'CONFIRMED') return 'Common.BookingStatuses.bookingConfirmed';
  // Matches by its beginning, so every status that starts this way shares one heading.
  if (status?.startsWith('CANCELLED')) return 'Common.BookingStatuses.bookingCancelled';
  if (isUnconfirmed(status) && !isGuest) return 'Inbox.Booking.received';
  if (status === 'PROPOSAL') return isGuest ? 'Inbox.Booking.offerReceived' : 'Inbox.Booking.offerSent';
  return undefined;
}

/** Whether somebody still has to do something about a booking. It may have gone on since, which no later entry need say. */
function useIsOpen({ trip_status, trip_id = '' }: InboxMessage) {
  const { bookings, actions } = useInbox();
  const wasOpen = isUnconfirmed(trip_status) || trip_status === 'PROPOSAL';
  // Only a booking that was open is worth a request; a confirmed or cancelled one needs none. Any
  // record under its id, even one without data, ends the asking.
  const isUnknown = wasOpen && !!trip_id && !bookings[trip_id];
  const { fetchBooking } = actions.bookings;
  useEffect(() => {
    if (isUnknown) void fetchBooking({ id: trip_id });
  }, [isUnknown, fetchBooking, trip_id]);
  const status = bookings[trip_id]?.data?.status;
  // Until the present status is known, the message's own counts. A PROPOSAL stays open while the
  // booking is still a PROPOSAL, and is closed once it is CONFIRMED.
  return wasOpen && (!status || status === trip_status);
}

/** What has become of a booking. */
export function BookingUpdateEntry({ message, account }: { message: InboxMessage; account: Account }) {
  const { t } = useTranslation();
  const state = useBookingState();
  const { trip_status, trip_id, guest_id, title } = message;
  const isGuest = guest_id === account.id;
  const heading = titleOf(trip_status, isGuest);
  const isOpen = useIsOpen(message);
  // Confirming is up to the host and booking up to the guest, so at most one of these two is true.
  const isToConfirm = isOpen && isUnconfirmed(trip_status) && !isGuest;
  const isToBook = isOpen && trip_status === 'PROPOSAL' && isGuest;
  // Also the end of the text key, so each of the three names needs a translation under
  // Inbox.Booking.
  const step = isToConfirm ? 'seeDetailsAndConfirm' : isToBook ? 'seeDetailsAndBook' : 'seeDetails';
  const linkText = t(`Inbox.Booking.${step}`);
  return (
    <>
      {heading && <h3>{t(heading)}</h3>}
      <p>{title}</p>
      {trip_id && (
        <div className={styles.Actions}>
          <LinkButton
            size="S"
            invertedBorder={!isToConfirm && !isToBook}
            to={`/booking-details/${trip_id}/`}
            state={state}
            aria-label={title && `${withColon(linkText)} ${title}`}
          >
            {linkText}
          </LinkButton>
          {isOpen && trip_status === 'PROPOSAL' && !isGuest && (
            <Link className={styles.Link} to={`/update-personalized-offer/${trip_id}/overview/`}>
              {t('UserEnvironment.ActionText.updateOffer')}
            </Link>
          )}
        </div>
      )}
    </>
  );
}
