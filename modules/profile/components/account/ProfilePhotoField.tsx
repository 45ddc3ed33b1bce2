/*
 * Shows the host's current photo, if there is one, and a button to choose another. The drop zone
 * hands its child function a `status` and a `choose` callback: the button calls `choose` and shows
 * loading while the status is 'busy', and a warning appears when it is 'failed'. A chosen file
 * leaves through `onPicture`. No picture is kept here, so a new one shows up only when the parent
 * passes a new `photo`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { hostSettings } from 'core/settings/hosts';
import { LightbulbIcon } from 'modules/icons/components/LightbulbIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { PictureDropZone } from 'modules/ui/components/inputs/PictureDropZone';
import { Image } from 'modules/ui/components/pictures/Image';
import { WarningMessage } from '../frame/WarningMessage';
import styles from './ProfilePhotoField.module.css';

/**
 * Goes to the image twice, as its width and height and as its `options`, so that the two can't
 * drift apart.
 */
const SIZE = { width: 120, height: 120 };

/** The host's photo, which is kept as soon as it is chosen. */
export function ProfilePhotoField({ photo, onPicture }: { photo?: string; onPicture: (file: File) => Promise<unknown> }) {
  const { t } = useTranslation();
  // The button keeps `type="button"` because a button without a type would submit a form around
  // it.
  return (
    <div role="group" aria-label={t('HostProfile.Basics.photo')} className={styles.ProfilePhotoField}>
      <p className={styles.Label}>{t('HostProfile.Basics.photo')}</p>
      <p className={styles.Tip}>
        <LightbulbIcon width={18} height={24} />
        <span>
          {t('HostProfile.Basics.photoTip')}{' '}
          <ExternalLinkButton plain target="_blank" href={hostSettings.profilePhotoHelp}>
            {t('HostProfile.Basics.learnMore')}
          </ExternalLinkButton>
        </span>
      </p>
      <PictureDropZone name="photo" className={styles.Zone} onPicture={onPicture}>
        {({ status, choose }) => (
          <>
            {photo && <Image {...SIZE} src={photo} options={SIZE} alt="" className={styles.Photo} />}
            <Button type="button" size="S" invertedBorder isLoading={status === 'busy'} onClick={choose}>
              {photo ? t('HostProfile.Basics.changePhoto') : `+ ${t('HostProfile.Frame.addImage')}`}
            </Button>
            {status === 'failed' && <WarningMessage text={t('Inbox.Profile.uploadFailed')} />}
          </>
        )}
      </PictureDropZone>
    </div>
  );
}
