import { useIsMobile } from 'core/browser/use-is-mobile';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ItineraryDetailsHeader.module.css';

const PICTURE = { width: 370, height: 170 };

export const ItineraryDetailsHeader = ({ title, image }: { title: string; image?: string }) => (
  <div>
    <p className={styles.Label}>Experience Details</p>
    <h1 id={useHeadingId()} className={styles.Title}>
      {title}
    </h1>
    {useIsMobile() && image && (
      <Image src={image} {...PICTURE} options={{ ...PICTURE, crop: 'fill' }} className={styles.Picture} />
    )}
  </div>
);
