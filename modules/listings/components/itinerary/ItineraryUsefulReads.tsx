/*
 * Looks up the articles that suit an itinerary's tier and concept and lists them between two
 * decorative patterns, each with a link into the learning center. The link is built from the
 * article's category and id, so both must match the routes there.
 */
import type { Itinerary } from 'core/records/itinerary';
import { HeartTrailPatternBottom, HeartTrailPatternTop } from 'modules/learning/components/cards/HeartTrailPattern';
import { ReadLink } from 'modules/learning/components/cards/ReadLink';
import { getItineraryArticles } from 'modules/listings/itinerary-articles';
import styles from './ItineraryUsefulReads.module.css';

/** What the learning center tells about such tours. */
export function ItineraryUsefulReads(itinerary: Pick<Itinerary, 'tier' | 'concept'>) {
  const articles = getItineraryArticles(itinerary);
  // Without articles the heading and the patterns go as well.
  if (articles.length === 0) return null;
  return (
    <section className={styles.UsefulReads}>
      <HeartTrailPatternTop />
      <h2>Useful reads</h2>
      <ul className={styles.Reads}>
        {articles.map(({ title, category, id }) => (
          <li key={id} className={styles.Read}>
            {title}
            <ReadLink title={title} to={`/learning-center/${category}/${id}/`} className={styles.Link} />
          </li>
        ))}
      </ul>
      <HeartTrailPatternBottom />
    </section>
  );
}
