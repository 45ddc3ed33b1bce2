/*
 * Draws a licence as a row: picture, card number, expiry date and a link to the dialog that edits
 * it. It keeps no state and fills each gap in the record with a text or an icon, so a licence with
 * nothing but its id still gives a whole row.
 */
import { useId } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostLicense } from 'core/records/portfolio';
import { LicenseIcon } from 'modules/icons/components/LicenseIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import { toDialog } from './license-page';
import styles from './Licenses.module.css';

/** One licence in the list, in which it is called by its place. */
export function LicenseItem({ license, number }: { license: HostLicense; number: number }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // The edit link is labelled by its own text followed by the heading, so a screen reader says
  // something like "Edit Licence 2". With the link text alone, the links of all rows would sound
  // the same.
  const [nameId, editId] = [useId(), useId()];
  const { permitId, expirationDate, photos } = license;
  // Only the first photo is shown. An empty list gives undefined, which brings up both the icon
  // and the warning about the missing photo.
  const photo = photos[0]?.url;
  const size = { width: 128, height: 88 };
  return (
    <li className={styles.Item}>
      {photo ? (
        <Image {...size} src={photo} options={{ ...size, crop: 'fill' }} className={styles.Picture} />
      ) : (
        <span className={styles.Picture}>
          <LicenseIcon width={26} height={18} />
        </span>
      )}
      <div className={styles.Details}>
        <h4 id={nameId}>{t('HostProfile.Licenses.license', { number: String(number) })}</h4>
        {!photo && (
          <p className={styles.Missing}>
            <WarningIcon width={14} height={14} /> {t('HostProfile.Licenses.noPhoto')}
          </p>
        )}
        <dl>
          <dt>{t('HostProfile.Licenses.cardId')}</dt>
          <dd className={permitId ? undefined : styles.None}>{permitId || t('HostProfile.Licenses.noCardId')}</dd>
          <dt>{t('HostProfile.Licenses.validTo')}</dt>
          <dd>{expirationDate ? writeDate(expirationDate, 'short with year') : t('HostProfile.Licenses.noExpiration')}</dd>
        </dl>
      </div>
      <Link
        {...toDialog(`manage-license/${license.licenseId}`)}
        id={editId}
        aria-labelledby={`${editId} ${nameId}`}
        className={styles.Edit}
      >
        {t('HostProfile.Licenses.edit')}
      </Link>
    </li>
  );
}
