/*
 * Gathers what guests wrote about their trips and joins it with the reviews that the market
 * already has. Loading the module registers a function with countRatingsOf that reads the stars
 * from the trips of the asking world. allReviews writes the same reviews out in full, with the
 * names and pictures of guest and host.
 */
import type { Context } from 'hono';
import { findHost, market } from '../market/market';
import { countRatingsOf } from '../market/ratings';
import type { WrittenReview } from '../market/reviews';
import { participant } from './people';
import { previewOf } from './records';
import { allTrips, type StoredTrip } from './stored-trip';

// Ratings go up to 10 and stars to 5, so a 9 counts as 4.5. A trip without an experience has
// nothing to add its stars to and is skipped.
countRatingsOf((c) =>
  allTrips(c).flatMap(({ review, experienceId, hostId }) =>
    review && experienceId ? [{ experienceId, hostId, stars: review.rating / 2 }] : [],
  ),
);

/** What the guest of a trip wrote about it, as everybody reads it. */
function reviewOf(c: Context, trip: StoredTrip): WrittenReview[] {
  const { review, guestId, hostId, changed } = trip;
  const guest = participant(c, guestId);
  const host = findHost(hostId)?.record;
  // An empty list lets flatMap drop the trip.
  if (!review || !guest || !host) return [];
  const { experience_id, title: experience_title } = previewOf(c, trip);
  return [
    {
      ...review,
      text: review,
      scale: 10,
      created: new Date(changed).toISOString().slice(0, 19),
      guest_id: guestId,
      guest_name: guest.firstName,
      guest_picture: guest.photo,
      host_id: hostId,
      host_name: host.firstName,
      host_picture: host.photo,
      host_title: host.personal_title,
      host_pretty_url: host.pretty_url,
      experience_id,
      experience_title,
    },
  ];
}

/** Those that were written here and all that were there before, newest first. */
export const allReviews = (c: Context) =>
  [...allTrips(c).flatMap((trip) => reviewOf(c, trip)), ...market().reviews].sort((a, b) => b.created.localeCompare(a.created));
