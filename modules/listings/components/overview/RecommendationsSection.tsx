/*
 * Offers a host the tours they could join, as a carousel row for hosts who already have
 * experiences and as a full grid for those who have none. useHostRecommendations supplies both
 * that distinction and the load state, which goes on to Loaded. The section removes itself,
 * heading included, once it is known that there is nothing to recommend.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { Loaded } from 'modules/page/components/Loaded';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PriceDisclaimer } from '../recommendation/PriceDisclaimer';
import { RecommendationCard } from './RecommendationCard';
import styles from './RecommendationsSection.module.css';

const { LOADED, NOT_FOUND } = LOADING_STATUS;

/** The centrally designed tours that the host could lead. Whoever has none of their own yet sees all of them at once. */
export function RecommendationsSection() {
  // Splits off hasExperiences, which only affects the layout; the rest is the load state that
  // Loaded takes.
  const { hasExperiences, ...load } = useHostRecommendations();
  const { status, hasRecommendations } = load;
  // Waits for LOADED before trusting hasRecommendations, since an empty list while loading would
  // hide the skeleton. Other states keep the section and leave the display to Loaded.
  if (status === NOT_FOUND || (status === LOADED && !hasRecommendations)) return null;
  return (
    <Section
      title="Our Tavendi Originals recommendations for you"
      subtitle="Here you can explore and join the Tavendi Originals we found for you based on your expertise."
    >
      <Loaded from={load} skeleton={<Skeleton />}>
        {(recommendations) => (
          <>
            <Cards isRow={hasExperiences}>
              {recommendations.map((recommendation) => (
                <RecommendationCard key={recommendation.hostItinerary.itineraryId} recommendation={recommendation} />
              ))}
            </Cards>
            <PriceDisclaimer />
          </>
        )}
      </Loaded>
    </Section>
  );
}

function Cards({ isRow, children }: { isRow: boolean; children: ReactNode }) {
  // Must stay above the early return: isRow can change between renders, and React needs the same
  // hooks in the same order.
  const isMobile = useIsMobile();
  if (!isRow) return <ul className={styles.Grid}>{children}</ul>;
  return (
    <Carousel
      className={styles.Row}
      noButtons={isMobile}
      previousButtonClassName={styles.Arrow}
      nextButtonClassName={styles.Arrow}
    >
      {children}
    </Carousel>
  );
}

/**
 * Repeats the disclaimer that follows the loaded cards, so that the text is there from the start.
 */
const Skeleton = () => (
  <>
    <div className={styles.Skeleton} aria-busy />
    <PriceDisclaimer />
  </>
);
