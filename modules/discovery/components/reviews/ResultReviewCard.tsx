import type { SearchReview } from 'modules/discovery/use-search-reviews';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import { SearchReviewCard } from './SearchReviewCard';

/** A review of one of the results, named as the results name it. */
export const ResultReviewCard = ({ review, className }: { review: SearchReview; className?: string }) => (
  <SearchReviewCard
    {...toReviewCard(review)}
    className={className}
    hostUrl={review.host_pretty_url}
    experienceTitle={review.experience?.title || review.experience_title_translated || review.experience_title}
    experienceUrl={review.experience?.pretty_url}
  />
);
