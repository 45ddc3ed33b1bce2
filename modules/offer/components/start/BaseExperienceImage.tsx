import clsx from 'clsx';
import type { ReactNode } from 'react';
import { hostSettings } from 'core/settings/hosts';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { useOfferForm } from 'modules/offer/offer-form';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './BaseExperienceImage.module.css';

interface Props {
  /** Of the experience that the offer is based on; without one the product's name stands for an offer made to measure. */
  photo?: string;
  /** Words on the picture, which darkens for them. */
  children?: ReactNode;
}

/** The picture of what an offer is based on. */
export function BaseExperienceImage({ photo, children }: Props) {
  const { isMobile } = useOfferForm();
  const [width, height] = isMobile ? [360, 180] : [528, 264];
  const isDark = !photo || !!children;
  return (
    <div className={clsx(styles.ImageContainer, isDark && styles.Dark)}>
      <Image
        animate
        src={photo ?? hostSettings.personalizedOfferPicture}
        width={width}
        height={height}
        options={{ width, height, crop: 'fill', ...(isDark && { raw: 'b_black,o_75', fetch_format: 'jpg' }) }}
        className={styles.ExperienceImage}
      />
      <div className={styles.Words}>
        {photo ? children : <LogoWordmark width={isMobile ? 200 : 300} height={isMobile ? 30 : 45} className={styles.Logo} />}
      </div>
    </div>
  );
}
