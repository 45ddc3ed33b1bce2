/*
 * Lets the container load the reviews and decides only what to draw from its state: the list or a
 * sentence that there are none.
 */
import type { Experience } from 'core/records/experience';
import { ReviewItems } from 'modules/experience/components/reviews/ReviewItems';
import { ReviewsContainer } from 'modules/experience/components/reviews/ReviewsContainer';
import { useReviewScroll } from 'modules/experience/review-scroll-bus';
import { OnlineSectionTitle } from './OnlineSectionTitle';

/** What guests say. Presses on the stars lead here. */
export function OnlineExperienceReviews({ experience }: { experience: Experience }) {
  // The ref must sit on the section, as it marks the place to scroll to.
  const section = useReviewScroll('reviews');
  // Loading and failure also go to ReviewItems; the sentence waits for a load that succeeded with
  // zero reviews. The translation toggle is taken out so that it isn't passed on.
  return (
    <section ref={section}>
      <OnlineSectionTitle title="Reviews" titleEnd="from guests" />
      <ReviewsContainer experienceId={experience.id}>
        {({ onToggleTranslated: _toggle, ...list }) =>
          list.loading || list.hasFailed || list.reviews.length > 0 ? (
            <ReviewItems {...list} reviewCount={experience.aggregates.reviews_count} moreText="Read more reviews" />
          ) : (
            <p>It appears that this experience does not have any reviews yet.</p>
          )
        }
      </ReviewsContainer>
    </section>
  );
}
