import type { ComponentProps } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ArticleImage.module.css';

type Ratio = ComponentProps<typeof AspectRatio>['aspectRatio'];

interface Props {
  src?: string;
  alt?: string;
  /** Puts the text for the picture below it too. */
  showCaption?: boolean;
  /** A ratio such as "4:3", or "uncropped" for the picture's own. Anything else makes a square. */
  cropping?: string;
}

/** A picture within an article. It is fetched when the reader comes near. */
export function ArticleImage({ src, alt = '', showCaption, cropping }: Props) {
  const width = useIsMobile() ? 400 : 604;
  const [watch, isNear] = useInView({ rootMargin: '200px 200px 500px', triggerOnce: true });
  const picture = (className?: string) =>
    isNear && <Image animate src={src} alt={alt} options={{ width, crop: 'scale' }} className={className} />;
  return (
    <figure ref={watch} className={styles.ArticleImage}>
      {cropping === 'uncropped' ? (
        <div className={isNear ? undefined : styles.Waiting}>{picture(styles.Uncropped)}</div>
      ) : (
        <AspectRatio aspectRatio={cropping as Ratio} className={styles.Cropped}>
          {picture}
        </AspectRatio>
      )}
      {showCaption && alt && <figcaption className={styles.Caption}>{alt}</figcaption>}
    </figure>
  );
}
