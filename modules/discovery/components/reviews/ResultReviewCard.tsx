import type { SearchReview } from 'modules/discovery/use-search-reviews';
import { SearchReviewCard } from './SearchReviewCard';

/** A review of one of the results, named as the results name it. */
export const ResultReviewCard = ({ review, className }: { review: SearchReview; className?: string }) => (
  <SearchReviewCard
    className={className}
    guestName={review.guest_name}
    guestPhoto={review.guest_picture}
    hostName={review.host_name}
    hostPhoto={review.host_picture}
    hostUrl={review.host_pretty_url}
    created={new Date(review.created)}
    rating={review.rating}
    scale={review.scale}
    title={review.title}
    comment={review.comment}
    experienceTitle={review.experience?.title || review.experience_title_translated || review.experience_title}
    experienceUrl={review.experience?.pretty_url}
  />
);
