import { parseISO } from 'date-fns';
import { ReviewsCarousel } from 'modules/discovery/components/reviews/ReviewsCarousel';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { SAMPLE_ONLINE_REVIEWS } from 'modules/online/sample-reviews';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './OnlineReviewsBlock.module.css';

const title = (
  <>
    What <span className={styles.TitleEnd}>guests say</span>
  </>
);

/** Voices of guests who have been to an online experience. */
export const OnlineReviewsBlock = () => (
  <Section title={title} className={styles.Reviews}>
    <ReviewsCarousel reviews={SAMPLE_ONLINE_REVIEWS}>
      {(review, className) => (
        <CompactReviewCard
          className={className}
          guestName={review.guest_name}
          guestPhoto={review.guest_picture}
          hostName={review.host_name}
          created={parseISO(review.created)}
          rating={review.rating}
          scale={review.scale}
          title={review.title}
          comment={review.comment}
        />
      )}
    </ReviewsCarousel>
  </Section>
);
