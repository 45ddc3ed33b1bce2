import { useTranslation } from 'core/i18n/use-translation';
import { isTaken, type Crew } from 'modules/booking/use-other-guests';
import { SendIcon } from 'modules/icons/components/SendIcon';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './Crew.module.css';
import { InviteLink } from './InviteLink';
import { OtherGuests } from './OtherGuests';

interface Props {
  tripId: string;
  /** What `useOtherGuests` gives. */
  crew: Crew;
  /** The adults beside the one who booked. */
  totalInvites: number;
  hostName: string;
}

const EMAIL = /\S+@\S+\.\S+/;

/** Who joins a trip, and two ways to invite the others: by e-mail, and with a link. */
export function TravelCrewInvites({ tripId, crew: { places, invite }, totalInvites, hostName }: Props) {
  const { t } = useTranslation();
  if (!places) return <LoadingDots />;
  const left = totalInvites - places.filter(isTaken).length;
  return (
    <div>
      <OtherGuests places={places} />
      {left > 0 && (
        <>
          <p className={styles.Left}>
            {t(left === 1 ? 'TravelCrew.Invites.oneLeft' : 'TravelCrew.Invites.left', { number: String(left) })}
          </p>
          <InviteForm invite={invite} />
          <p className={styles.Or}>{t('TravelCrew.Invites.or')}</p>
          <InviteLink tripId={tripId} />
        </>
      )}
      {left === 0 && (
        <p className={styles.Complete}>
          {t('TravelCrew.Invites.allSent')}
          <br />
          {t('TravelCrew.Invites.hostLooksForward', { hostName })}
        </p>
      )}
    </div>
  );
}

function InviteForm({ invite }: Pick<Crew, 'invite'>) {
  const { t } = useTranslation();
  const form = useForm({
    start: { friendsemail: '' },
    send: ({ friendsemail }) => invite(friendsemail),
  });
  // What has been sent stands in the list above.
  const value = form.isSent ? '' : form.values.friendsemail;
  const isValid = EMAIL.test(value);
  return (
    <form {...form.props} autoComplete="off">
      <div className={styles.InviteForm}>
        <input
          type="email"
          name="friendsemail"
          value={value}
          aria-label={t('TravelCrew.Invites.email')}
          placeholder={t('TravelCrew.Invites.email')}
          autoCorrect="off"
          autoCapitalize="off"
          spellCheck={false}
          onChange={({ currentTarget }) => form.change({ friendsemail: currentTarget.value.trim() })}
        />
        <button
          type="submit"
          className={styles.Send}
          disabled={!isValid || form.isSending}
          aria-label={t('TravelCrew.Invites.send')}
        >
          {isValid && <SendIcon />}
        </button>
      </div>
      <ValidationError error={form.error} />
    </form>
  );
}
