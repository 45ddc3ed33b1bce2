/*
 * Lists the taken places of a crew, each with a picture or a mark and the best name there is. It
 * holds no state: a place that is still being saved appears at once, with dots until that is over.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { isDefaultAvatar } from 'modules/ui/components/pictures/default-avatar';
import { isTaken, type CrewPlace } from 'modules/booking/use-other-guests';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './Crew.module.css';

/** Who has been invited, and who has joined. */
export function OtherGuests({ places }: { places: readonly CrewPlace[] }) {
  const { t } = useTranslation();
  const taken = places.filter(isTaken);
  if (taken.length === 0) return null;
  // Saving comes before a photo, and a default avatar counts as none and gets the checkmark. The
  // name is the e-mail, then the first name, then a number counted from 1, so `seqId` 0 reads as
  // guest 1. `seqId` is also the key and has to be unique among the places.
  return (
    <ul className={styles.OtherGuests}>
      {taken.map(({ guest: { seqId, email, firstName, photo }, isSaving }) => (
        <li key={seqId}>
          {photo && !isDefaultAvatar(photo) && !isSaving ? (
            <Avatar size={40} url={photo} />
          ) : (
            <span className={styles.Invited}>
              {isSaving ? <LoadingDots size="s" /> : <CheckmarkIcon width={14} height={12} />}
            </span>
          )}
          <span className={styles.Name}>
            {email || firstName || t('ConfirmationPage.AddGuestsForm.guestNr', { number: String(seqId + 1) })}
          </span>
        </li>
      ))}
    </ul>
  );
}
