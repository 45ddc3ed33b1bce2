import { useIsMobile } from 'core/browser/use-is-mobile';
import { useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PriceDisclaimer } from '../recommendation/PriceDisclaimer';
import { RecommendationCard } from './RecommendationCard';
import styles from './RecommendationsSection.module.css';

/** The centrally designed tours that the host could lead. Whoever has none of their own yet sees all of them at once. */
export function RecommendationsSection() {
  const { loading, hasRecommendations, hasExperiences, recommendations } = useHostRecommendations();
  const isMobile = useIsMobile();
  if (loading || !hasRecommendations) return null;
  const cards = recommendations.map((recommendation) => (
    <RecommendationCard key={recommendation.hostItinerary.itineraryId} recommendation={recommendation} />
  ));
  return (
    <Section
      title="Our Tavendi Originals recommendations for you"
      subtitle="Here you can explore and join the Tavendi Originals we found for you based on your expertise."
    >
      {hasExperiences ? (
        <Carousel
          className={styles.Row}
          noButtons={isMobile}
          previousButtonClassName={styles.Arrow}
          nextButtonClassName={styles.Arrow}
        >
          {cards}
        </Carousel>
      ) : (
        <ul className={styles.Grid}>{cards}</ul>
      )}
      <PriceDisclaimer />
    </Section>
  );
}
