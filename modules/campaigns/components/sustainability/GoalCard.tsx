/*
 * Shows one sustainability goal as a list item with a title, a paragraph, a picture and a link to
 * its details. It renders an li, so the parent has to supply the list.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './GoalCard.module.css';

interface Props {
  title: string;
  paragraph: string;
  image: string;
  alt: string;
  /** The last part of the address that tells more. */
  modalUrl: string;
}

/**
 * Widens the observed area by 300 pixels above and below the window. A picture 200 pixels below
 * the lower edge already counts as in view, one 400 pixels below doesn't.
 */
export const NEAR = { rootMargin: '300px 0px' };

/**
 * The slashes around modalUrl are added here, so "water" leads to /sustainability/water/ and the
 * value mustn't bring its own.
 */
export function GoalCard({ title, paragraph, image, alt, modalUrl }: Props) {
  const size = useIsMobile() ? { width: 480, height: 224 } : { width: 640, height: 320 };
  return (
    <li className={styles.Card}>
      <h3 className={styles.Title}>{title}</h3>
      <p className={styles.Paragraph}>{paragraph}</p>
      <LinkButton
        invertedBorder
        to={`/sustainability/${modalUrl}/`}
        state={OVER_ITS_PAGE}
        aria-label={`More about ${title}`}
        className={styles.Button}
      >
        Read more
      </LinkButton>
      <figure className={styles.Figure}>
        <LazyImage
          animate
          forceInView
          inViewOptions={NEAR}
          src={image}
          alt={alt}
          options={{ ...size, crop: 'fill' }}
          className={styles.Image}
        />
      </figure>
    </li>
  );
}
