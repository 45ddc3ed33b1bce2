/*
 * Shows who has a place in the crew and, while places are left, the two ways to fill them. Places
 * and form both come from the caller, which lets a step around it submit the same form. The number
 * left is derived on each render and decides between the forms and the closing words.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { hasEmail, type InviteForm } from 'modules/booking/use-invite-form';
import { isTaken, type Crew } from 'modules/booking/use-other-guests';
import { SendIcon } from 'modules/icons/components/SendIcon';
import { LoadFailed } from 'modules/page/components/Loaded';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './Crew.module.css';
import { InviteLink } from './InviteLink';
import { OtherGuests } from './OtherGuests';

interface Props {
  tripId: string;
  /** What `useOtherGuests` gives. */
  crew: Crew;
  /** What `useInviteForm` gives. */
  form: InviteForm;
  /** The adults beside the one who booked. */
  totalInvites: number;
  hostName: string;
}

/** Who joins a trip, and two ways to invite the others: by e-mail, and with a link. */
export function TravelCrewInvites({ tripId, crew: { places, retry }, form, totalInvites, hostName }: Props) {
  const { t } = useTranslation();
  // Missing places mean either a failure or a load still running, and only a failure brings a
  // `retry`.
  if (!places) return retry ? <LoadFailed retry={retry} /> : <LoadingDots />;
  // A place that is being given away may come back, and its form with what went wrong.
  const left = totalInvites - places.filter((place) => isTaken(place) && !place.isSaving).length;
  // Of 3 invites with one place taken and another being saved, 3 - 1 = 2 are left. Saving the last
  // one thus keeps the form mounted until the outcome is known. A guest who booked alone has 0 of
  // 0 left and reads only that the host looks forward. The status element is there from the start,
  // so changes in it can be announced.
  return (
    <div>
      <OtherGuests places={places} />
      <div role="status">
        {left > 0 && <p className={styles.Left}>{t('TravelCrew.Invites.left', { number: left })}</p>}
        {left === 0 && (
          <p className={styles.Complete}>
            {totalInvites > 0 && (
              <>
                {t('TravelCrew.Invites.allSent')}
                <br />
              </>
            )}
            {t('TravelCrew.Invites.hostLooksForward', { hostName })}
          </p>
        )}
      </div>
      {left > 0 && (
        <>
          <AddressForm form={form} />
          <p className={styles.Or}>{t('TravelCrew.Invites.or')}</p>
          <InviteLink tripId={tripId} />
        </>
      )}
    </div>
  );
}

/**
 * A controlled field whose value lives in the form of the caller, so an address typed here can
 * also be sent from outside.
 */
function AddressForm({ form }: Pick<Props, 'form'>) {
  const { t } = useTranslation();
  // What has been sent stands in the list above.
  const value = form.isSent ? '' : form.values.friendsemail;
  // Decides whether the button works and has its icon. A disabled submit button also keeps the
  // Enter key from sending the form.
  const isValid = hasEmail(value);
  // Spaces around the address are trimmed on each change, before the value is stored. An error of
  // the field is shown ahead of one of the whole form.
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
      <ValidationError error={form.errors.friendsemail ?? form.error} />
    </form>
  );
}
