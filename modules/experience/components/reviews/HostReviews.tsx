import type { ComponentProps } from 'react';
import { useReviewScroll } from 'modules/experience/review-scroll-bus';
import { ReviewItems } from './ReviewItems';

/** What guests say about one host. Presses on the host's stars lead here. */
export function HostReviews(list: Omit<ComponentProps<typeof ReviewItems>, 'isOriginals'>) {
  const block = useReviewScroll('SCROLL_REVIEWS_HOST');
  if (!list.reviews.length && !list.hasFailed) return null;
  return (
    <div ref={block}>
      <ReviewItems {...list} />
    </div>
  );
}
