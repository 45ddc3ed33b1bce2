/*
 * Shows one booking with its time, party, payment and the other person, and offers the buttons
 * that fit the moment. The card first works out who the counterpart is and where the trip stands
 * against now, then hands the results to Payment and Buttons. Two of the links lead to addresses
 * under the host's home page, where UpcomingBookings has the matching dialogs, so those paths must
 * change in both places.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { HostStatusType } from 'core/constants/host-status';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLoad } from 'core/queries/use-load';
import type { Booking } from 'core/records/booking';
import { otherGuests } from 'modules/booking/use-other-guests';
import { ClockFaceIcon } from 'modules/icons/components/ClockFaceIcon';
import { PeopleIcon } from 'modules/icons/components/PeopleIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Image } from 'modules/ui/components/pictures/Image';
import { getCounterpart, getPartyText, getTripTimes, isPartnerBooking } from '../upcoming-booking';
import { useHostStatus } from '../use-host-status';
import styles from './UpcomingBookingCard.module.css';

/**
 * Returns a handler, so calling it while drawing records nothing; the event is sent at the click.
 */
const report = (label: string) => () => Analytics.track('Host homepage', 'Click', label);
/**
 * Goes along as link state, to tell the next page where its way back leads.
 */
const BACK = { returnUrl: '/host/home/' };
const FACE = { width: 56, height: 56 };

interface Props {
  booking: Booking;
  accountId: string;
  now: Date;
}

/** One of the next trips: when, with whom, for how much, and how to reach the guest. */
export function UpcomingBookingCard({ booking, accountId, now }: Props) {
  const { id, title, payment } = booking;
  const isPartner = isPartnerBooking(booking);
  // The other guests are asked for only when the booking came through a partner. Until they
  // arrive, or when there are none, getCounterpart gets undefined as its third argument.
  const { data: travellers } = useLoad(otherGuests(id), { enabled: isPartner });
  const { photo, name, phone, contactId } = getCounterpart(booking, accountId, travellers?.[0]);
  const { isOver, isNow, start, day, hours } = getTripTimes(booking, now);
  // A trip that is under way counts as soon even if it did not start today. The second test
  // compares with the label shown on the card, so a new wording in getTripTimes has to be followed
  // here.
  const isSoon = isNow || day === 'Today';
  const group = getPartyText(booking);
  // The heading and the person both lead to the details and are counted under one label.
  const toDetails = { to: `/schedule/${id}/details/`, state: BACK, onClick: report('Upcoming booking card') };
  return (
    <article className={clsx(styles.Card, isSoon && styles.Soon, isOver && styles.Over)}>
      <Link {...toDetails} className={styles.Head}>
        <b className={styles.Day}>{day}</b>
        <span className={styles.Title}>{title}</span>
      </Link>
      <div className={styles.Row}>
        <ul className={styles.Facts}>
          <li>
            <ClockFaceIcon width={16} height={16} hour={start.getHours()} minutes={start.getMinutes()} />
            <b>{hours}</b>
          </li>
          {group && (
            <li>
              <PeopleIcon width={20} height={14} /> {group}
            </li>
          )}
          {payment && (
            <li>
              <Payment id={id} cash={payment.host_cash_amount ?? 0} transfer={payment.host_transfer_amount_after_booking ?? 0} />
            </li>
          )}
        </ul>
        <Link {...toDetails} className={styles.Person}>
          <Image animate {...FACE} className={styles.Face} src={photo} options={{ ...FACE, crop: 'thumb', dpr: '2.0' }} />
          {name}
        </Link>
      </div>
      <Buttons booking={booking} isOver={isOver} phone={phone} contactId={contactId} />
    </article>
  );
}

/**
 * With both parts above zero, cash is the amount shown and the question mark leads to the rest:
 * cash 30 and transfer 12.5 give "30.00" and the link. Cash 0 and transfer 12.5 give "12.50" and
 * "Paid online". Cash 30 alone gives "30.00" and "Cash".
 */
function Payment({ id, cash, transfer }: { id: string; cash: number; transfer: number }) {
  return (
    <>
      <i>€</i>
      <span>{(cash || transfer).toFixed(2)} </span>
      {cash > 0 && transfer > 0 ? (
        <Link
          to={`/host/home/explain-amount-${id}/`}
          state={OVER_ITS_PAGE}
          className={styles.Explain}
          aria-label="Payment details"
        >
          ?
        </Link>
      ) : (
        <span>{cash > 0 ? 'Cash' : 'Paid online'}</span>
      )}
    </>
  );
}

interface ButtonsProps {
  booking: Booking;
  isOver: boolean;
  phone?: string;
  /** Missing for a partner's customers, who have no chat. */
  contactId?: string;
}

/**
 * Collects the buttons in the order in which they appear. Before the end of a trip, a host who is
 * out of office can cancel, and any other host can chat or call as far as the details are known.
 * Asking for a review is judged apart from that, and may be the one button left after a trip.
 */
function Buttons({ booking: { id, guest_id, can_be_reviewed }, isOver, phone, contactId }: ButtonsProps) {
  // An unknown status does not count as away, so chat and call are there until the status says
  // otherwise.
  const isAway = useHostStatus().type === HostStatusType.OUT_OF_OFFICE;
  const buttons: ReactNode[] = [];
  if (!isOver && isAway) {
    buttons.push(
      <LinkButton
        key="cancel"
        size="S"
        invertedBorder
        to={`/manage-booking/${id}/host/`}
        onClick={report('Upcoming booking chat')}
      >
        <WarningIcon className={styles.Warning} width={16} height={16} /> Cancel Booking
      </LinkButton>,
    );
  }
  if (!isOver && !isAway) {
    // Chat has the lighter look when there is a phone number, which leaves Call as the button that
    // stands out. Without a number, Chat is the filled one.
    if (contactId) {
      buttons.push(
        <LinkButton
          key="chat"
          size="S"
          invertedBorder={!!phone}
          to={`/messages/${contactId}/`}
          state={BACK}
          onClick={report('Upcoming booking chat')}
        >
          Chat
        </LinkButton>,
      );
    }
    if (phone) {
      buttons.push(
        <ExternalLinkButton key="call" size="S" href={`tel:${phone}`} onClick={report('Upcoming booking call')}>
          Call
        </ExternalLinkButton>,
      );
    }
  }
  // Nobody asks themselves for a review of a trip that they took.
  if (can_be_reviewed && contactId === guest_id) {
    // The length is read before this button is added, so it counts the others: alone the button is
    // filled, next to others it is outlined.
    buttons.push(
      <LinkButton
        key="review"
        size="S"
        invertedBorder={buttons.length > 0}
        to={`/host/home/request-review/${guest_id}/`}
        state={OVER_ITS_PAGE}
      >
        Request a review
      </LinkButton>,
    );
  }
  // With no buttons this gives false, which React draws as nothing, and no empty row is left in
  // the card.
  return buttons.length > 0 && <div className={styles.Buttons}>{buttons}</div>;
}
