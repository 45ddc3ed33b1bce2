/*
 * Lists what an admin may need about one experience: its back office record and agenda details,
 * its address without the query, its texts in the current language, its photos and its hosts.
 * Everything is worked out from the experience passed in; nothing is fetched or kept here. Photo
 * and host rows are left to small components that build picture addresses from shared options.
 */
import { address, withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { serviceSettings } from 'core/settings/services';
import { pictureUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { Image } from 'modules/ui/components/pictures/Image';
import { AdminHostRow } from './AdminHostRow';
import { ExternalTab, More } from './AdminLinks';
import styles from './ExperienceAdmin.module.css';

const THUMBNAIL = { width: 120, height: 120 };
/**
 * Shared by both e-mail sizes: one pixel per point and plain JPEG, since nothing can be negotiated
 * with a mail program.
 */
const FOR_MAIL = { dpr: '1.0', fetch_format: 'jpg' } as const;
/**
 * The four radii go clockwise from the top left, so only the upper corners are round.
 */
const EMAIL_CARD: CloudinaryOptions = { ...FOR_MAIL, width: 266, height: 155, radius: '8:8:0:0' };
const EMAIL_BIG: CloudinaryOptions = { ...FOR_MAIL, width: 548, height: 305, radius: 8 };

/**
 * Shows a cropped thumbnail beside links to the same photo: one at full quality and, behind the
 * toggle, two cut for e-mails.
 */
function AdminPhotoLinks({ url }: { url: string }) {
  return (
    <div className={styles.Row}>
      <Image src={url} {...THUMBNAIL} options={{ ...THUMBNAIL, crop: 'fill' }} />
      <ExternalTab href={pictureUrl(url, { quality: 100 })}>get url</ExternalTab>
      <More label="for e-mails">
        <ExternalTab href={pictureUrl(url, EMAIL_CARD)}>email card</ExternalTab>
        <ExternalTab href={pictureUrl(url, EMAIL_BIG)}>email big</ExternalTab>
      </More>
    </div>
  );
}

/** Where an experience is checked and put right. */
export default function ExperienceAdminMenu({ experience }: { experience: Experience }) {
  const { language } = useTranslation();
  const { id, title, photos, account, hosts, is_originals } = experience;
  const search = id.slice(0, 8);
  // Gives the address of one group of texts in the page's language, narrowed down by the first
  // eight characters of the experience's id.
  const texts = (name: string) =>
    withQueryValues(`${serviceSettings.translationService}/v/latest/${language}/${name}`, { search });
  // The leading account always gets a row, without pictures; the hosts get theirs, with pictures,
  // only where is_originals is set. Photo rows are keyed by address.
  return (
    <>
      <h2 className={styles.Title}>Experience</h2>
      <p className={styles.Row}>
        <span className={styles.Label}>{title}</span>
        <a href={`${pageSettings.backOffice}/#/experience/${id}`}>brunsel</a>
        {id}
      </p>
      <p>
        <a href={address`/api/v2/admin/experience/${id}/agenda-debug`}>go to agenda debug info</a>
      </p>
      <p>
        Clean url: {settings.productOrigin}
        {window.location.pathname}
      </p>
      <p className={styles.Row}>
        Locize keys {language.toUpperCase()}: <ExternalTab href={texts('experiences')}>Experience details</ExternalTab>
        <ExternalTab href={texts('experience-long-descriptions')}>What you can expect</ExternalTab>
      </p>
      <h2 className={styles.Title}>Photos</h2>
      {photos.map(({ url }) => (
        <AdminPhotoLinks key={url} url={url} />
      ))}
      <h2 className={styles.Title}>Hosts</h2>
      <AdminHostRow host={account} />
      {is_originals && hosts.map((host) => <AdminHostRow key={host.id} hasPictures host={host} />)}
    </>
  );
}
