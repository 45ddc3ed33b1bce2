/*
 * Draws a titled section with one card for each recommended thing, or nothing when the list is
 * empty. Each card picks its picture size by screen and shows its description as rich text. Titles
 * serve as React keys, so they have to differ within one list.
 */
import type { LocationPageContent, ThingToDo } from 'core/content/location-page';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { RichTextView } from 'modules/page/components/RichTextView';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { BlockTitle } from '../text/BlockTitle';
import styles from './TopThingsToDo.module.css';

type Props = Pick<LocationPageContent, 'topThingsTitle' | 'topThingsDescription' | 'topThingsToDo'>;

/** What editors recommend at a place. */
export const TopThingsToDo = ({ topThingsTitle, topThingsDescription, topThingsToDo }: Props) =>
  topThingsToDo.length > 0 && (
    <PageContainer component="section">
      <BlockTitle className={styles.Title}>{topThingsTitle}</BlockTitle>
      <p className={styles.Description}>{topThingsDescription}</p>
      <div className={styles.List}>
        {topThingsToDo.map((thing) => (
          <ThingToDoCard key={thing.title} {...thing} />
        ))}
      </div>
    </PageContainer>
  );

function ThingToDoCard({ image, title, description }: ThingToDo) {
  // One size serves twice: as the room the picture takes and, in `options`, as the size asked of
  // the picture itself. Both pairs keep nearly the same shape, 380 / 214 ≈ 1.776 and 592 / 333 ≈
  // 1.778, so change width and height together. A thing without an image address gets a card of
  // text alone.
  const size = useIsMobile() ? { width: 380, height: 214 } : { width: 592, height: 333 };
  return (
    <article className={styles.Thing}>
      {image?.url && (
        <LazyImage
          animate
          {...size}
          containerClass={styles.Picture}
          inViewOptions={{ rootMargin: '200px 200px 500px' }}
          src={image.url}
          alt={title}
          options={{ ...size, crop: 'fill' }}
        />
      )}
      <div>
        <h3 className={styles.Name}>{title}</h3>
        <RichTextView text={description} />
      </div>
    </article>
  );
}
