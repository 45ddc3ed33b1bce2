/*
 * Shows the current profile picture and takes a new one, chosen or dropped. The picture is
 * uploaded right away, and what the upload returns goes into the form as the photo; the account
 * gets it when the step is saved.
 */
import { uploadProfilePhoto } from 'core/api/profile-photo';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Button } from 'modules/ui/components/buttons/Button';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { PictureDropZone } from 'modules/ui/components/inputs/PictureDropZone';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Profile.module.css';
import type { ProfileStepProps } from './profile-step-props';

/**
 * Used both for the size on the page and for the size asked of the image service.
 */
const SIZE = { width: 200, height: 200 };

export function ProfilePictureForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  // If the upload fails, onChange is not reached and the form keeps its former photo.
  const upload = async (file: File) => onChange({ photo: await uploadProfilePhoto(file) });
  return (
    <PictureDropZone name="photo" className={styles.Picture} onPicture={upload}>
      {({ status, choose }) => {
        // A failed upload goes before the message that a photo is required, as it tells more
        // precisely what happened.
        const error = status === 'failed' ? t('Inbox.Profile.uploadFailed') : errors.photo;
        return (
          <>
            <Image {...SIZE} src={state.photo || settings.defaultAvatar} options={{ ...SIZE, crop: 'scale' }} />
            <Button invertedBorder size="S" type="button" isLoading={status === 'busy'} onClick={choose}>
              {t(status === 'over' ? 'Inbox.Profile.dropHere' : 'Inbox.Profile.uploadPhoto')}
            </Button>
            {error && <FieldError role="alert">{error}</FieldError>}
          </>
        );
      }}
    </PictureDropZone>
  );
}
