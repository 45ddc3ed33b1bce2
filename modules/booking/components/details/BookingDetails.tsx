/*
 * Lays out one booking from top to bottom and decides which blocks the viewer gets. The account
 * id, the booking and the main guest are turned into a role once, and that role is handed down to
 * the blocks that differ by it. Fellow travellers get a notice instead of the payment and the
 * management of the booking. Nothing is loaded here directly: the booking, the main guest and the
 * crew come in as props.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { Account } from 'core/records/account';
import type { Booking } from 'core/records/booking';
import { isByPartner, roleOf, type MainGuest } from 'modules/booking/booking-roles';
import { isOnline, shortIdOf } from 'modules/booking/trip-values';
import type { Crew } from 'modules/booking/use-other-guests';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Title } from 'modules/page/components/Title';
import { Link } from 'modules/ui/components/buttons/Link';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Image } from 'modules/ui/components/pictures/Image';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { BookingStatus } from '../BookingStatus';
import { BookingCrew } from './BookingCrew';
import { BookingFacts } from './BookingFacts';
import { BookingPaymentDetails } from './BookingPaymentDetails';
import { BookingPersona } from './BookingPersona';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';
import { MeetingPoint } from './MeetingPoint';
import { StatusActions } from './StatusActions';
import { VideoLink } from './VideoLink';
import { VoucherButton } from './VoucherButton';

interface Props {
  booking: Booking;
  /**
   * Its id settles the role and who gets a voucher, and its first name is passed on to the video
   * call.
   */
  account: Account;
  /** The backend no longer shows it to this account: a host's booking goes on with another one. */
  isLost?: boolean;
  /**
   * Not necessarily the guest of the booking: where a partner booked, it can be the first of the
   * people who come.
   */
  mainGuest: MainGuest;
  /** Without the main guest. */
  crew: Crew;
  /** The second where a list beside the booking names the page. */
  heading?: 'h1' | 'h2';
}

/** One booking in full, as its host, its guest or a fellow traveller may see it. */
export function BookingDetails({ booking, account, isLost, mainGuest, crew, heading: Heading = 'h1' }: Props) {
  const { t } = useTranslation();
  const headingId = useHeadingId();
  const { guest, external_id, trip_details, hide_meeting_point } = booking;
  // The link is judged on its own, apart from whether the booking counts as online: that question
  // just decides about the meeting point.
  const { onlineVideoLink } = trip_details;
  const role = roleOf(account.id, booking, mainGuest);
  // The role can be 'host' for an account other than the booking's host_id. Such a viewer sees the
  // booking as transferred, and so does a host who has lost it. For guests and fellows it stays
  // false, whatever the ids are.
  const isHosting = role === 'host';
  // Two things can keep the meeting point away: the booking hides it, or it takes place online.
  // The payment block also needs a payment on the booking, while the management block decides for
  // itself whether it has anything to offer.
  return (
    <article className={styles.Pane} data-test-id="BookingDetails">
      <Title>{booking.title}</Title>
      <header className={styles.Head}>
        <Heading id={headingId}>{booking.title}</Heading>
        <BookingStatus booking={booking} isTransferred={isHosting && (isLost || account.id !== booking.host_id)} />
        {isByPartner(booking) && (
          <p>{t('BookingDetails.Header.organizedBy', { company: guest.company_name ?? '', reference: external_id ?? '' })}</p>
        )}
        <StatusActions booking={booking} role={role} />
      </header>
      <BookingFacts booking={booking} />
      <BookingPersona booking={booking} mainGuest={mainGuest} role={role} />
      {role === 'fellow' && (
        <p className={styles.Notice}>
          <WarningIcon width={18} height={17} />
          <span>
            <b>{withColon(t('UserEnvironment.BookingData.viewMode'))}</b>{' '}
            {t('UserEnvironment.BookingData.mainGuestCanChatAndModify', { mainGuest: mainGuest.firstName ?? '' })}
          </span>
        </p>
      )}
      <BookingCrew booking={booking} mainGuest={mainGuest} role={role} crew={crew} />
      {!hide_meeting_point && !isOnline(booking) && <MeetingPoint booking={booking} />}
      {onlineVideoLink && <VideoLink link={onlineVideoLink} firstName={account.firstName} />}
      <MoreAboutExperience booking={booking} />
      <DetailsBlock title={t('BookingDetails.More.reference')}>{shortIdOf(booking.id)}</DetailsBlock>
      {role !== 'fellow' && (
        <>
          {booking.payment && <BookingPaymentDetails booking={booking} isHost={isHosting} />}
          <ManageBlock booking={booking} isHosting={isHosting} account={account} />
        </>
      )}
      <PushDown />
    </article>
  );
}

function MoreAboutExperience({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const { long_description, experience_id, photo, title } = booking;
  // Either one is enough for the block: a description without an experience gives text and no
  // link, an experience without a description gives the link alone.
  if (!long_description && !experience_id) return null;
  return (
    <DetailsBlock title={t('BookingDetails.More.title')}>
      {long_description && <ReadMoreText text={long_description} />}
      {experience_id && (
        <Link to={`/experience/${shortIdOf(experience_id)}/`} className={styles.Experience}>
          <Image src={photo} width={88} height={88} options={{ width: 88, height: 88, crop: 'fill' }} />
          {title}
          <ChevronIcon width={9} height={15} />
        </Link>
      )}
    </DetailsBlock>
  );
}

/** Guests can change what is confirmed, hosts also what isn't yet. */
function ManageBlock({ booking, isHosting, account }: Pick<Props, 'booking' | 'account'> & { isHosting: boolean }) {
  const { t } = useTranslation();
  // This opens the page to guests and, together with two more conditions, the voucher to whoever
  // booked.
  const isConfirmed = booking.status === 'CONFIRMED';
  // A guest whose booking is COMPLETED gets nothing here, while a host keeps the link to the
  // changes whatever the status is.
  if (!isHosting && !isConfirmed) return null;
  // The voucher asks for more than the link does: the date must not have passed and the account
  // must be the booking's guest_id. A guest with a confirmed booking from last week therefore
  // still has the link, but no voucher.
  return (
    <DetailsBlock title={t('ManageBooking.Page.heading')}>
      <div className={styles.Manage}>
        <Link to={`/manage-booking/${booking.id}/`}>{t('BookingDetails.More.changes')}</Link>
        {isConfirmed && !booking.datePassed && account.id === booking.guest_id && <VoucherButton booking={booking} />}
      </div>
    </DetailsBlock>
  );
}
