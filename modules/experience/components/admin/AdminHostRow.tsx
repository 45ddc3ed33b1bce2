/*
 * Renders one line of links about a host: to act as them, to open their record in the back office
 * and, on request, to fetch their photo as a round picture in two sizes. The picture links are
 * built from the photo's address and stay folded away until More is opened.
 */
import { address } from 'core/http/address';
import type { ExperienceHost } from 'core/records/host';
import { pageSettings } from 'core/settings/pages';
import { pictureUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { ExternalTab, More } from './AdminLinks';
import styles from './ExperienceAdmin.module.css';

/** For e-mails, which know neither round corners nor newer formats. */
const round = (size: number): CloudinaryOptions => ({
  width: size,
  height: size,
  radius: 'max',
  dpr: '1.0',
  fetch_format: 'jpg',
});

interface Props {
  /**
   * Just these four fields are needed, so the account that leads an experience fits as well as one
   * of its hosts.
   */
  host: Pick<ExperienceHost, 'id' | 'firstName' | 'lastName' | 'photo'>;
  hasPictures?: boolean;
}

/** Acts as a host, opens their record, and gives their face for e-mails. */
export function AdminHostRow({ host, hasPictures }: Props) {
  const { id, firstName, lastName, photo } = host;
  return (
    <p className={styles.Row}>
      <span className={styles.Label}>
        {firstName} {lastName}:
      </span>
      <a href={address`/impersonate/${id}`}>become {firstName}</a>
      <a href={`${pageSettings.backOffice}/#/users/${encodeURIComponent(id)}`}>brunsel {firstName}</a>
      {hasPictures && (
        <More label={`avatar of ${firstName}`}>
          avatar: <ExternalTab href={pictureUrl(photo, round(96))}>96px</ExternalTab>
          <ExternalTab href={pictureUrl(photo, round(40))}>40px</ExternalTab>
        </More>
      )}
    </p>
  );
}
