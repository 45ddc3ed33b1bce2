/*
 * Draws the invitation page from one booking: who invites, the title, the date and time, and
 * either the button to accept or a note that the trip is over. The start is worked out once and
 * feeds the date, the clock icon, the time range and the offset, so these cannot disagree. The
 * address's query travels on into both links, unchanged to the accept page and with the
 * invitation's id added to the experience page.
 */
import { format } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { ModalLocationState } from 'core/navigation/location-state';
import { useLocation } from 'core/navigation/router';
import type { InvitationBooking } from 'core/records/invitation';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { HistoryIcon } from 'modules/icons/components/HistoryIcon';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { formatTripTimeRange, getInvitedTripStart, isInvitedTripOver } from 'modules/online/trip-time-range';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Invitation.module.css';

/**
 * Spread into the image element and into its picture options alike, so that the picture asked for
 * has the size it is shown at.
 */
const PHOTO = { width: 88, height: 88 };

/** Only online bookings tell their clock. */
const ONLINE: ModalLocationState = { experience: { experienceType: 'online' } };

interface Props {
  booking: InvitationBooking;
  /** Why the invitation could not be accepted. */
  refusal?: string;
}

/** Who invites, to what, and when that is on the reader's own clock. */
export function Invitation({ booking, refusal }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // The accept page reads the invited email and the token from this query. Without it in the link,
  // the place would go to the account's own email, and a visitor without an account could not be
  // led to the activation page.
  const { search } = useLocation();
  // The offset is tested here only for being there. It decides whether the time zone line is shown
  // and whether the experience link carries the online state. The offset in the text is formatted
  // from the start instead, for example as +02:00.
  const { id, title, timeZoneOffset, host, mainGuest, experience } = booking;
  // The clock icon gets its hands from this date as text without leading zeros: five past two in
  // the afternoon gives "14" and "5".
  const start = getInvitedTripStart(booking);
  // A copy to add to, as search itself must stay as it is for the accept link. With "?company=x"
  // and the id 7, the experience link ends in "?company=x&invitation=7".
  const query = new URLSearchParams(search);
  query.append('invitation', id);
  return (
    <div className={styles.InviteePage}>
      <LogoWordmark width={133} height={20} className={styles.Logo} aria-label="Tavendi" />
      <div className={styles.Box}>
        <header className={styles.Header}>
          <Avatar size={88} url={host.photo} />
          <h1 className={styles.HeaderTitle}>
            Join {mainGuest.firstname} on a Tavendi experience
            <span className={styles.HostName}>With {host.firstname}</span>
          </h1>
        </header>
        <ul className={styles.BookingDetails}>
          <li data-test-id="InviteePageTitle">
            <HistoryIcon width={20} />
            <strong>{title}</strong>
          </li>
          <li data-test-id="InviteePageDate">
            <CalendarIcon width={20} />
            {writeDate(start, 'in full')}
          </li>
          <li data-test-id="InviteePageTime">
            <ClockIcon width={20} hour={format(start, 'H')} minutes={format(start, 'm')} />
            {formatTripTimeRange(start, booking)}
          </li>
        </ul>
        {timeZoneOffset && (
          <p className={styles.TimezoneInfo}>{t('UserEnvironment.DatePicker.timezone', { offset: format(start, 'xxx') })}</p>
        )}
        <ValidationError error={refusal} />
        {isInvitedTripOver(booking) ? (
          <p>{t('ExperiencePage.BookBlock.invitationOver')}</p>
        ) : (
          <LinkButton
            gradient
            size="L"
            className={styles.AcceptButton}
            data-test-id="InviteePageAccept"
            to={`/join/${encodeURIComponent(id)}/accept/${search}`}
          >
            {t('ExperiencePage.BookBlock.acceptInvitation')}
          </LinkButton>
        )}
      </div>
      {experience && (
        <section>
          <h2 className={styles.ExperienceDetailsTitle}>About the experience</h2>
          <Link
            className={styles.ExperienceLink}
            data-test-id="InviteeExperienceLink"
            to={`/experience/${encodeURIComponent(experience.shortId)}/?${query}`}
            state={timeZoneOffset ? ONLINE : undefined}
          >
            <Image
              animate
              className={styles.ExperienceImage}
              src={experience.image}
              {...PHOTO}
              options={{ ...PHOTO, crop: 'fill' }}
            />
            <span className={styles.ExperienceTitle}>{title}</span>
            <ChevronIcon width={12} height={16} />
          </Link>
        </section>
      )}
    </div>
  );
}
