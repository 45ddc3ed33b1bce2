/*
 * Shows the photos of a licence form and takes new ones by drop or by file choice. The list itself
 * belongs to the parent: an uploaded file comes back as a URL that is passed to onAdd, and a
 * deletion only passes the URL to onRemove. The drop zone runs the upload and supplies the status
 * by which the button and the warning are drawn.
 */
import { useRef } from 'react';
import { uploadLicensePhoto } from 'core/api/profile-photo';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { LICENSE_CATEGORY } from 'modules/profile/use-licenses';
import { Button } from 'modules/ui/components/buttons/Button';
import { PictureDropZone } from 'modules/ui/components/inputs/PictureDropZone';
import { Image } from 'modules/ui/components/pictures/Image';
import { WarningMessage } from '../frame/WarningMessage';
import styles from './LicenseForm.module.css';

/**
 * Used both for the size on the page and for the picture that is requested, so the two stay in the
 * same proportion.
 */
const SIZE = { width: 192, height: 144 };

interface Props {
  /**
   * The URLs serve as React keys too, so the same one must not be in the list twice.
   */
  photos: readonly string[];
  onAdd: (url: string) => void;
  onRemove: (url: string) => void;
  /** Told while a photo is on its way: a form that was saved then would lack it. */
  onBusy: (isBusy: boolean) => void;
}

/** The photos of a licence. They belong to it once its form is saved. */
export function LicensePhotoUploader({ photos, onAdd, onRemove, onBusy }: Props) {
  const { t } = useTranslation();
  const addButton = useRef<HTMLButtonElement>(null);
  // Places count from 0 and names from 1, so the photo at 0 ends in "1". The delete button repeats
  // the name to tell which photo it means.
  const nameOf = (at: number) => `${t('HostProfile.Licenses.image')} ${at + 1}`;
  async function upload(file: File) {
    onBusy(true);
    // There is no catch: a failed upload still ends the busy state, and the error goes on to the
    // drop zone that called this. Neither the tracking nor onAdd happens then.
    try {
      const url = await uploadLicensePhoto(file);
      Analytics.track(LICENSE_CATEGORY, 'Add license modal', 'Photo uploaded');
      // Comes before onBusy(false), so the parent has the URL by the time it hears that the wait
      // is over.
      onAdd(url);
    } finally {
      onBusy(false);
    }
  }
  function remove(url: string) {
    addButton.current?.focus(); // the button that was pressed goes with the photo
    onRemove(url);
  }
  return (
    <div role="group" aria-label={t('HostProfile.Licenses.image')} className={styles.Photos}>
      <p className={styles.Label}>{t('HostProfile.Licenses.image')}</p>
      {/* A photo that arrives is read out. */}
      <div aria-live="polite" className={styles.Uploaded}>
        {photos.map((url, at) => (
          <div key={url} className={styles.Photo}>
            <Image {...SIZE} src={url} options={{ ...SIZE, crop: 'fill' }} alt={nameOf(at)} />
            <button
              type="button"
              aria-label={`${t('HostProfile.Licenses.deletePhoto')} – ${nameOf(at)}`}
              onClick={() => remove(url)}
            >
              <CrossIcon width={10} height={10} /> {t('HostProfile.Licenses.deletePhoto')}
            </button>
          </div>
        ))}
      </div>
      <PictureDropZone name="licensePhoto" className={styles.Zone} onPicture={upload}>
        {({ status, choose }) => (
          <>
            <Button ref={addButton} type="button" size="S" invertedBorder isLoading={status === 'busy'} onClick={choose}>
              {`+ ${t(status === 'over' ? 'HostProfile.Licenses.dropImage' : 'HostProfile.Frame.addImage')}`}
            </Button>
            {status === 'failed' && <WarningMessage text={t('Inbox.Profile.uploadFailed')} />}
          </>
        )}
      </PictureDropZone>
    </div>
  );
}
