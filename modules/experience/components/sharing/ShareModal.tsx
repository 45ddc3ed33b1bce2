import type { MouseEvent } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { experiencePath } from 'modules/experience/route-id';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { Image } from 'modules/ui/components/pictures/Image';
import { EmailButton, FacebookButton, MessengerButton, TwitterButton } from 'modules/ui/components/sharing/ShareButtons';
import { openMailComposer, sendOnMessenger, shareOnFacebook, shareOnTwitter } from 'platform/sharing';
import styles from './ShareModal.module.css';

const PHOTO = { width: 260, height: 260 };
const FACE = { width: 80, height: 80 };

function copy({ currentTarget }: MouseEvent<HTMLInputElement>) {
  currentTarget.select();
  // Where the page may not write to the clipboard, the marked text is there to be copied by hand.
  navigator.clipboard?.writeText(currentTarget.value).catch(() => {});
}

/** Hands on the address of an experience. */
export function ShareModal({ experience }: { experience: Experience }) {
  const { title, mainPhoto, area, account, experienceType } = experience;
  const isMobile = useIsMobile();
  const url = settings.productOrigin + experiencePath(experience);
  const subject = `${title} with ${account.firstName}`;
  return (
    <Modal
      show
      fullscreen={isMobile}
      className={styles.ShareModal}
      aria-label="Share experience"
      onClose={() => browserHistory.goBack(experiencePath(experience))}
    >
      <ModalBody className={styles.Body}>
        <h2 className={styles.Title}>Share experience</h2>
        <div className={styles.ImageContainerExperience}>
          <Image animate className={styles.ExperiencePhoto} src={mainPhoto} {...PHOTO} options={{ ...PHOTO, crop: 'fill' }} />
          <div className={styles.ExperienceInfo}>
            <p className={styles.ExperienceInfoLive}>
              {experienceType === 'online' && <span className={styles.LiveBadge}>LIVE</span>} FROM {area.toUpperCase()}
            </p>
            <p className={styles.ExperienceTitle}>{title}</p>
            <p className={styles.LocalName}>With {account.firstName}</p>
          </div>
          <Image animate className={styles.Avatar} src={account.photo} {...FACE} options={{ ...FACE, crop: 'thumb' }} />
        </div>
        <input readOnly className={styles.CopyBlock} aria-label="Copy the address" value={url} onClick={copy} />
        <p className={styles.Divider}>or share via</p>
        <div className={styles.ShareButtons}>
          <FacebookButton className={styles.ShareButton} onClick={() => shareOnFacebook(url, '')} />
          <MessengerButton className={styles.ShareButton} onClick={() => sendOnMessenger(url, url)} />
          <TwitterButton className={styles.ShareButton} onClick={() => shareOnTwitter(`${subject} ${url} via @Tavendi`)} />
          <EmailButton className={styles.ShareButton} onClick={() => openMailComposer(subject, url)} />
        </div>
      </ModalBody>
    </Modal>
  );
}
