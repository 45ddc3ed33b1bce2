/*
 * Presents the arguments for hosting a tour as a row of tiles: popularity, lowest price and guest
 * rating. Popularity is turned into a label and a score, and the score is drawn as thumbs. The
 * price and rating tiles are left out when there is nothing to show, so the row holds one to three
 * tiles.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { ItineraryRecommendation } from 'core/records/itinerary';
import { StarIcon } from 'modules/icons/components/StarIcon';
import { getPopularityLevel } from 'modules/listings/popularity';
import { Card } from 'modules/ui/components/layout/Card';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './RecommendationReasons.module.css';
import { Thumbs } from './Thumbs';

interface Props extends Pick<ItineraryRecommendation, 'reviewRate' | 'nrOfReviews'> {
  /**
   * May be missing; getPopularityLevel is called regardless, and its tile is drawn in any case.
   */
  popularity?: string;
  /**
   * Ready-made text, printed as it is. Without it the tile is dropped.
   */
  price?: string;
}

/** What speaks for leading the tour. */
export function RecommendationReasons({ popularity, price, reviewRate, nrOfReviews }: Props) {
  // The rating further down is rounded to one decimal by way of tenths: 4.67 becomes 46.7, then
  // 47, then 4.7. It appears only with at least one review, since an average of none says nothing.
  const { label, score } = getPopularityLevel(popularity);
  return (
    <section>
      <h2>Why host this tour?</h2>
      <Carousel noButtons className={styles.Reasons}>
        <Reason name="Popularity" value={<Thumbs score={score} />} bottom={label} />
        {price && <Reason name="Minimum price" value={price} bottom="per booking*" />}
        {nrOfReviews > 0 && (
          <Reason
            name="Experience rating"
            value={
              <>
                <StarIcon width={48} height={48} className={styles.Star} /> {Math.round(reviewRate * 10) / 10}
              </>
            }
            bottom={`${nrOfReviews} reviews`}
          />
        )}
      </Carousel>
    </section>
  );
}

/**
 * Tiles are twice as wide as high on mobile and square elsewhere. AspectRatio hands its class to
 * the child function, which must put it on the outer element.
 */
const Reason = ({ name, value, bottom }: { name: string; value: ReactNode; bottom: string }) => (
  <Card as="li" noHover className={styles.Reason}>
    <AspectRatio aspectRatio={useIsMobile() ? '2:1' : '1:1'}>
      {(childClass) => (
        <div className={childClass}>
          <div className={styles.Box}>
            <h4 className={styles.ReasonName}>{name}</h4>
            <p className={styles.Value}>{value}</p>
            <p className={styles.Bottom}>{bottom}</p>
          </div>
        </div>
      )}
    </AspectRatio>
  </Card>
);
