import { trackEvent } from 'core/analytics/track-event';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { getReviewsText } from 'modules/experience/experience-texts';
import { reviewScrollBus } from 'modules/experience/review-scroll-bus';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './RatingSummary.module.css';

interface Props {
  experience: Pick<Experience, 'aggregates' | 'experienceType'>;
  /** There, the stars are those of the chosen host, and lead to that host's reviews. */
  localPickerPage?: boolean;
  selectedHost?: ExperienceHost | null;
}

/** The stars, and a way to what stands behind them. */
export function RatingSummary({ experience: { aggregates, experienceType }, localPickerPage, selectedHost }: Props) {
  const host = localPickerPage && selectedHost;
  // Experiences that are held online may come without the other one.
  const ownRating = experienceType === 'online' ? aggregates.experience_rating : aggregates.average_rating;
  const rating = host ? host.host_rating / 20 : ownRating;
  const nrOfReviews = host ? host.reviews_count : aggregates.reviews_count;
  const goToReviews = () => {
    reviewScrollBus.next(localPickerPage ? 'SCROLL_REVIEWS_HOST' : 'reviews');
    const id = localPickerPage ? 'local picker' : 'experience page';
    trackEvent({ type: 'click', subject: 'rating', valueString: '', id });
  };
  return (
    <p className={styles.RatingSummary}>
      <Rating usePartials rating={rating} />
      <button type="button" className={styles.Count} onClick={goToReviews}>
        {getReviewsText(nrOfReviews)}
      </button>
    </p>
  );
}
