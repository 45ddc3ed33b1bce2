import { Rating } from './Rating';
import styles from './RatingWithCount.module.css';

interface Props {
  /** Out of 5. */
  rating: number;
  nrOfReviews: number;
}

/** Stars, and how many reviews they come from. */
export const RatingWithCount = ({ rating, nrOfReviews }: Props) => (
  <div className={styles.Container}>
    <Rating usePartials rating={rating} isCondensed />
    <span className={styles.NrOfReviews}>{nrOfReviews}</span>
  </div>
);
