/*
 * Opens a share dialog for one experience, with its address, a ready tweet and a ready mail,
 * around a small card with the photo, the area, the title and the host. All the texts are built
 * from the experience record and are in English whatever the reader's language.
 */
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { experiencePath } from 'modules/experience/route-id';
import { Image } from 'modules/ui/components/pictures/Image';
import { ShareDialog } from 'modules/ui/components/sharing/ShareDialog';
import styles from './ShareModal.module.css';

/**
 * Each size is used twice: as the size on the page and, in options, as the size the picture is
 * asked for in. Keeping both in one object stops them from drifting apart.
 */
const PHOTO = { width: 260, height: 260 };
const FACE = { width: 80, height: 80 };

interface Props {
  experience: Experience;
  /** The address of the page beneath, for who opened the dialog by its own. */
  page: string;
}

/** Hands on the address of an experience. */
export function ShareModal({ experience, page }: Props) {
  const { title, mainPhoto, area, account, experienceType } = experience;
  // A full address, origin included, since it is read outside the site. The path is appended as it
  // is, with nothing put between.
  const url = settings.productOrigin + experiencePath(experience);
  // Serves as the subject of the mail and as the opening of the tweet, where the address follows
  // it.
  const subject = `${title} with ${account.firstName}`;
  return (
    <ShareDialog
      title="Share experience"
      url={url}
      tweet={`${subject} ${url} via @Tavendi`}
      mail={{ subject, body: url }}
      onClose={() => browserHistory.goBack(page)}
    >
      <div className={styles.ImageContainerExperience}>
        <Image animate className={styles.ExperiencePhoto} src={mainPhoto} {...PHOTO} options={{ ...PHOTO, crop: 'fill' }} />
        <div className={styles.ExperienceInfo}>
          <p className={styles.ExperienceInfoLive}>
            {experienceType === 'online' && <span className={styles.LiveBadge}>LIVE</span>} FROM {area.toUpperCase()}
          </p>
          <p className={styles.ExperienceTitle}>{title}</p>
          <p>With {account.firstName}</p>
        </div>
        <Image animate className={styles.Avatar} src={account.photo} {...FACE} options={{ ...FACE, crop: 'thumb' }} />
      </div>
    </ShareDialog>
  );
}
