import type { Itinerary } from 'core/records/itinerary';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { getItineraryArticles } from 'modules/listings/itinerary-articles';
import { Link } from 'modules/ui/components/buttons/Link';
import { HeartTrailPatternBottom, HeartTrailPatternTop } from '../learning/HeartTrailPattern';
import styles from './ItineraryUsefulReads.module.css';

/** What the learning center tells about such tours. */
export function ItineraryUsefulReads(itinerary: Pick<Itinerary, 'tier' | 'concept'>) {
  const articles = getItineraryArticles(itinerary);
  if (articles.length === 0) return null;
  return (
    <section className={styles.UsefulReads}>
      <HeartTrailPatternTop />
      <h2>Useful reads</h2>
      <ul className={styles.Reads}>
        {articles.map(({ title, category, id }) => (
          <li key={id} className={styles.Read}>
            {title}
            <Link to={`/learning-center/${category}/${id}/`} className={styles.Link} aria-label={`Read ${title}`}>
              Read <ChevronIcon width={7} height={12} />
            </Link>
          </li>
        ))}
      </ul>
      <HeartTrailPatternBottom />
    </section>
  );
}
