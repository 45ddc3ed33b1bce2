/*
 * Shows photos in a carousel, cropped to the size that the caller sets. HeaderDetails uses it on
 * mobile and RecommendationDetails on larger screens.
 */
import type { Picture } from 'core/records/pictures';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './Photos.module.css';

/**
 * The className goes to the carousel's container, not to its list, so callers can size the whole.
 * Each url is also a React key and should occur once in photos.
 */
interface Props {
  photos: readonly Pick<Picture, 'url'>[];
  width: number;
  height: number;
  className?: string;
}

/** Photos of a tour, one at a time. */
export const Photos = ({ photos, width, height, className }: Props) => (
  <Carousel containerClassName={className} className={styles.Photos}>
    {photos.map(({ url }) => (
      <li key={url} className={styles.Photo}>
        <LazyImage
          animate
          src={url}
          width={width}
          height={height}
          options={{ width, height, crop: 'fill', dpr: 2 }}
          className={styles.Picture}
        />
      </li>
    ))}
  </Carousel>
);
