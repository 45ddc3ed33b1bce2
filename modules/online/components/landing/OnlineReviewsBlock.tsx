/*
 * Fills the reviews carousel of the landing page from a fixed list in the bundle, so nothing is
 * loaded here and there is no waiting or empty state. The carousel decides the class of each slide
 * and hands it to the render function, which turns the review into card props.
 */
import { ReviewsCarousel } from 'modules/discovery/components/reviews/ReviewsCarousel';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import { SAMPLE_ONLINE_REVIEWS } from 'modules/online/sample-reviews';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './OnlineReviewsBlock.module.css';

/**
 * Built once at module level, since it depends on no props.
 */
const title = (
  <>
    What <span className={styles.TitleEnd}>guests say</span>
  </>
);

/** Voices of guests who have been to an online experience. */
export const OnlineReviewsBlock = () => (
  <Section title={title} className={styles.Reviews}>
    <ReviewsCarousel reviews={SAMPLE_ONLINE_REVIEWS}>
      {(review, className) => <CompactReviewCard {...toReviewCard(review)} className={className} />}
    </ReviewsCarousel>
  </Section>
);
