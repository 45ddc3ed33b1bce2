/*
 * Draws the head of a trip: a wide picture with the host's face and an optional label, then the
 * title and the host's name. Each part that is missing is left out or replaced by itself, so the
 * header also works for a host alone.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { pageSettings } from 'core/settings/pages';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Trip.module.css';

interface Props {
  title?: string;
  host: { firstName: string; photo?: string | null };
  /** Without one, a picture of the product's own stands there; an empty text leaves it out. */
  photo?: string | null;
  /** Lies on the picture. */
  label?: ReactNode;
}

/** What a trip is about, and who leads it. */
export function TripHostHeader({ title, host, photo, label }: Props) {
  const { rich } = useTranslation();
  // It has to be ?? and not ||: null and undefined take the default picture, while an empty text
  // stays empty and so drops the picture below.
  const picture = photo ?? pageSettings.tripPicture;
  // An element, so it goes through rich into the translated sentence. Without a title there is no
  // sentence and the name stands alone.
  const name = <span>{host.firstName}</span>;
  return (
    <div className={styles.Header}>
      <div className={styles.Pictures}>
        {picture && (
          <AspectRatio aspectRatio="5:2" className={styles.Picture}>
            {(fill) => <Image animate className={fill} src={picture} options={{ width: 832, height: 334, crop: 'fill' }} />}
          </AspectRatio>
        )}
        <Avatar size={88} url={host.photo} className={styles.Face} />
        {label && <span className={styles.Label}>{label}</span>}
      </div>
      {title && <h2 className={styles.Title}>{title}</h2>}
      <p className={styles.Host} data-test-id="TripHostHeader-withHost">
        {title ? rich('CheckoutPage.CheckoutHeader.withHost', { hostName: name }) : name}
      </p>
    </div>
  );
}
