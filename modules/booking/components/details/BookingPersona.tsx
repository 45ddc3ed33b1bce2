/*
 * Introduces the other side of a booking: hosts see the main guest, guests and fellows see the
 * host. The role decides the picture, the name, the phone number and whether there is a way to
 * chat. What is told about a guest, languages included, appears for hosts alone.
 */
import { LANGUAGES } from 'core/constants/spoken-languages';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { isByPartner, type BookingRole, type MainGuest } from 'modules/booking/booking-roles';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { AboutGuest } from '../AboutGuest';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';
import { PhoneLink } from './PhoneLink';

interface Props {
  booking: Booking;
  mainGuest: MainGuest;
  role: BookingRole;
}

/** The other one of the two whom a booking brings together. */
export function BookingPersona({ booking, mainGuest, role }: Props) {
  const { t } = useTranslation();
  // Handed to the conversation as the address to return to.
  const { pathname } = useLocation();
  const { host, guest, guest_id } = booking;
  const isHosting = role === 'host';
  // Undefined when no known language has this short form. The main guest's own languages are then
  // shown, while a match replaces them by that one language.
  const wanted = LANGUAGES.find(({ short }) => short === booking.trip_details.preferredHostLanguage);
  // A host can write in any case, the guest just when no partner booked, and fellows can't.
  const canChat = isHosting || (role === 'guest' && !isByPartner(booking));
  // For a partner's booking the phone number is that of the main guest, otherwise that of the
  // guest who booked. The chat goes to guest_id in both cases, so with a partner the person
  // pictured and the one written to can differ.
  return (
    <DetailsBlock title={t(isHosting ? 'BookingDetails.Person.guest' : 'BookingDetails.Person.host')}>
      <div className={styles.Person}>
        <Avatar size={96} url={(isHosting ? mainGuest : host).photo || settings.defaultAvatar} />
        <div>
          {isHosting ? (
            <strong className={styles.Name}>{mainGuest.firstName}</strong>
          ) : (
            <Link to={`/host/${encodeURIComponent(host.pretty_url)}/`} className={styles.Name}>
              {host.fullName}
            </Link>
          )}
          {isHosting && <PhoneLink phone={(isByPartner(booking) ? mainGuest : guest).phone} />}
          {canChat && (
            <LinkButton
              size="S"
              invertedBorder
              to={`/messages/${isHosting ? guest_id : host.id}/`}
              state={{ returnUrl: pathname }}
            >
              {t('UserEnvironment.ActionText.goToChat')}
            </LinkButton>
          )}
        </div>
      </div>
      {isHosting && (
        <AboutGuest
          guest={{ ...mainGuest, spokenLanguages: wanted ? [wanted.name] : mainGuest.spokenLanguages }}
          className={styles.About}
        />
      )}
    </DetailsBlock>
  );
}
