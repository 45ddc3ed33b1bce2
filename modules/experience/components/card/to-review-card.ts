/*
 * Renames a review's fields to the props of CompactReviewCard and turns its ISO date text into a
 * Date.
 */
import { parseISO } from 'date-fns';
import type { Review } from 'core/records/review';
import type { CompactReviewCardProps } from './CompactReviewCard';

/**
 * These fields must be given; host_picture is optional, and without it hostPhoto is undefined.
 * Text that parseISO cannot read gives an Invalid Date and no exception.
 */
type Told = Pick<Review, 'guest_name' | 'guest_picture' | 'host_name' | 'created' | 'rating' | 'scale' | 'title' | 'comment'>;

/** A review as its card takes it. */
export const toReviewCard = ({
  guest_name,
  guest_picture,
  host_name,
  host_picture,
  created,
  ...review
}: Told & Partial<Review>) =>
  ({
    guestName: guest_name,
    guestPhoto: guest_picture,
    hostName: host_name,
    hostPhoto: host_picture,
    created: parseISO(created),
    rating: review.rating,
    scale: review.scale,
    title: review.title,
    comment: review.comment,
  }) satisfies CompactReviewCardProps;
