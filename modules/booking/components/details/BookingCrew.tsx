/*
 * Picks one of three views of the travel party from the viewer's role. A host gets a carousel with
 * the main guest first and then the crew, with phone links. The guest who booked gets the
 * invitation form while the booking can still be joined. Anybody else, and that guest afterwards,
 * gets a plain list, or nothing when no place is taken. The crew arrives without the main guest,
 * so the host's view puts the two together again.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import type { BookingRole, MainGuest } from 'modules/booking/booking-roles';
import { useInviteForm } from 'modules/booking/use-invite-form';
import { isTaken, type Crew } from 'modules/booking/use-other-guests';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { OtherGuests } from '../crew/OtherGuests';
import { TravelCrewInvites } from '../crew/TravelCrewInvites';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';
import { PhoneLink } from './PhoneLink';

interface Props {
  booking: Booking;
  mainGuest: MainGuest;
  role: BookingRole;
  /** Without the main guest. */
  crew: Crew;
}

/** Friends can still be asked to come along. */
const canBeJoined = ({ status, datePassed }: Booking) =>
  !datePassed && ['UNCONFIRMED', 'PAIDPROPOSAL', 'CONFIRMED'].includes(status);

/** Who comes along. Hosts read how to reach everybody, and the guest who booked can invite the others. */
export function BookingCrew({ booking, mainGuest, role, crew }: Props) {
  const { t } = useTranslation();
  // Hooks have to run in the same order on every render, so the form is set up before the role is
  // looked at, although the guest's view alone uses it.
  const form = useInviteForm(crew);
  if (role === 'host') return <GuestsDetails mainGuest={mainGuest} crew={crew} />;
  if (role === 'guest' && canBeJoined(booking)) {
    // One adult is the guest who booked: 2 adults leave 1 invite, 1 adult leaves 0 and the
    // invitation line goes. Should the count be 0, the -1 is raised to 0 for the form.
    const invites = booking.number_of_adults - 1;
    return (
      <DetailsBlock title={t('BookingDetails.Crew.title')}>
        {invites > 0 && <p className={styles.Invite}>{t('BookingDetails.Crew.invite')}</p>}
        <TravelCrewInvites
          tripId={booking.id}
          totalInvites={Math.max(0, invites)}
          hostName={booking.host.firstName}
          crew={crew}
          form={form}
        />
      </DetailsBlock>
    );
  }
  // Places can be undefined, which ends here as well, so no empty block with a heading is left
  // standing.
  if (!crew.places?.some(isTaken)) return null;
  return (
    <DetailsBlock title={t('BookingDetails.Crew.title')}>
      <OtherGuests places={crew.places} />
    </DetailsBlock>
  );
}

function GuestsDetails({ mainGuest, crew }: Pick<Props, 'mainGuest' | 'crew'>) {
  const { t } = useTranslation();
  // An empty name is replaced too, not just a missing one. Numbers start at 0, so a nameless guest
  // with seqId 0 is shown as number 1.
  const others = (crew.places ?? []).map(({ guest }) => ({
    ...guest,
    firstName: guest.firstName || t('ConfirmationPage.AddGuestsForm.guestNr', { number: String(guest.seqId + 1) }),
  }));
  // The main guest gets the key 'main', which can't clash with a numbered seqId, and no age, so
  // that line is left out for them.
  return (
    <DetailsBlock title={t('BookingDetails.Crew.guests')}>
      <Carousel>
        {[{ ...mainGuest, age: undefined, seqId: 'main' }, ...others].map(({ seqId, photo, firstName, age, phone }) => (
          <li key={seqId} className={styles.Guest}>
            <Avatar size={64} url={photo || settings.defaultAvatar} />
            <strong>{firstName}</strong>
            {!!age && <span>{t('BookingDetails.Crew.yearsOld', { age: String(age) })}</span>}
            <PhoneLink phone={phone} />
          </li>
        ))}
      </Carousel>
      {crew.retry && <LoadFailed retry={crew.retry} />}
    </DetailsBlock>
  );
}
