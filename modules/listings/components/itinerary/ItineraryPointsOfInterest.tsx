import type { Itinerary } from 'core/records/itinerary';
import styles from './ItineraryPointsOfInterest.module.css';

/** What the tour must pass, in this order. */
export const ItineraryPointsOfInterest = ({ pointsOfInterest }: Pick<Itinerary, 'pointsOfInterest'>) =>
  pointsOfInterest.length > 0 && (
    <section>
      <h2>{pointsOfInterest.length} Points of interest</h2>
      <ol className={styles.Points}>
        {pointsOfInterest.map(({ description }, i) => (
          // oxlint-disable-next-line react/no-array-index-key
          <li key={i} className={styles.Point}>
            {description}
          </li>
        ))}
      </ol>
    </section>
  );
