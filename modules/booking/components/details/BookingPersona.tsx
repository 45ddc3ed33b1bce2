import { differenceInYears, isValid, parseISO } from 'date-fns';
import { LANGUAGES } from 'core/constants/spoken-languages';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { isByPartner, type BookingRole, type MainGuest } from 'modules/booking/booking-roles';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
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
  const { pathname } = useLocation();
  const { host, guest, guest_id } = booking;
  const isHosting = role === 'host';
  const canChat = isHosting || (role === 'guest' && !isByPartner(booking));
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
      {isHosting && <AboutGuest booking={booking} mainGuest={mainGuest} />}
    </DetailsBlock>
  );
}

function yearsSince(day = '') {
  const date = parseISO(day);
  return isValid(date) ? differenceInYears(new Date(), date) : undefined;
}

/** What helps a host to make somebody feel at home. */
function AboutGuest({ booking, mainGuest }: Omit<Props, 'role'>) {
  const { t } = useTranslation();
  const { address, spokenLanguages, day_of_birth, age } = mainGuest;
  const wanted = LANGUAGES.find(({ short }) => short === booking.trip_details.preferredHostLanguage);
  const facts = [
    [t('BookingDetails.Person.from'), address?.country],
    [t('BookingDetails.Person.speaks'), wanted?.name ?? spokenLanguages?.join(', ')],
    [t('BookingDetails.Person.age'), yearsSince(day_of_birth) ?? age],
  ] as const;
  return (
    <div className={styles.About}>
      {facts.map(([label, value]) => (
        <p key={label}>
          {label} <b>{value || t('BookingDetails.Person.unknown')}</b>
        </p>
      ))}
    </div>
  );
}
