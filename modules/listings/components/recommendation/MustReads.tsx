/*
 * Shows the articles to read before hosting a tour, in a carousel without buttons. The props
 * themselves are passed as the itinerary to getItineraryArticles, so the caller must give tier and
 * concept as separate props.
 */
import type { Itinerary } from 'core/records/itinerary';
import { LearningCenterCard } from 'modules/learning/components/cards/LearningCenterCard';
import { getItineraryArticles } from 'modules/listings/itinerary-articles';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './MustReads.module.css';

export const MustReads = (itinerary: Pick<Itinerary, 'tier' | 'concept'>) => (
  <section>
    <h2>Before you start</h2>
    <Carousel noButtons className={styles.Reads}>
      {getItineraryArticles(itinerary).map(({ title, category, id }) => (
        <LearningCenterCard key={id} color="pink" icon="cutlery" title={title} category={category} id={id} />
      ))}
    </Carousel>
  </section>
);
