/*
 * Reads reviews by experience, host or single id, and posts new ones. Every review that is fetched
 * passes through `readReview`, which fills its gaps, and the lists share `readReviews`, so they
 * differ only in address and query. What `postReview` gets back is handed on as it came.
 */
import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { NewReview, Review } from 'core/records/review';
import { fillGaps, type Usual } from './fill-gaps';

const NO_REVIEW: Usual<Review> = {
  title: '',
  comment: '',
  created: '',
  guest_name: '',
  host_name: '',
  host_title: '',
  host_pretty_url: '',
  experience_title: '',
};

/**
 * Gaps are filled first; a page address that is still empty then falls back to the host's id, so
 * links to the host keep working.
 */
function readReview(sent: Review): Review {
  const review = fillGaps<Review>(sent, NO_REVIEW);
  return { ...review, host_pretty_url: review.host_pretty_url || review.host_id };
}

const readReviews = (url: string) =>
  apiClient(url)
    .get<Review[]>()
    .then((reviews) => (Array.isArray(reviews) ? reviews.map(readReview) : [])); // an answer without a body comes as {}

/** Reviews of an experience, newest first, from the given place in the list on. */
export const getExperienceReviews = (experienceId: string, lang: string, from: number, limit: number) =>
  readReviews(withQueryValues(address`/api/v1/review/experience/${experienceId}`, { lang, limit, from }));

export const getHostReviews = (hostId: string, lang: string, from: number, limit: number) =>
  readReviews(withQueryValues(address`/api/v1/review/host/${hostId}`, { lang, limit, from }));

export interface ReviewsByShortIds {
  shortIds: readonly string[];
  language: string;
  maxCommentLength: number;
}

/**
 * All ids travel in one parameter, joined by commas: `a` and `b` are sent as `ids=a%2Cb`.
 */
export const getReviewsByShortIds = ({ shortIds, language, maxCommentLength }: ReviewsByShortIds) =>
  readReviews(
    withQueryValues(address`/api/v1/review/by-experience-short-ids`, {
      ids: shortIds.join(','),
      lang: language,
      max_comment_length: maxCommentLength,
    }),
  );

/** A few voices about any of several hosts. */
export const getReviewsByHosts = (prettyUrls: readonly string[], lang: string) =>
  readReviews(
    withQueryValues(address`/api/v1/review/by-host-pretty-urls`, {
      urls: prettyUrls.join(','),
      lang,
      max_comment_length: 400,
      limit: 3,
    }),
  );

/**
 * Expects one object rather than a list, so it goes straight to `readReview`.
 */
export const getReview = (id: string) =>
  apiClient(address`/api/v1/review/${id}`)
    .get<Review>()
    .then(readReview);

/**
 * Sent once even if the connection fails, as a repeat could store the review twice. The rating may
 * come as text, so `8` in quotes is turned into the number 8. Only the four named fields are sent,
 * whatever else the given object holds.
 */
export const postReview = ({ title, comment, trip_id, rating }: Omit<NewReview, 'rating'> & { rating: number | string }) =>
  apiClient(address`/api/v2/review`, { repeat: false }).post<Pick<Review, 'id' | 'rating' | 'comment'>>({
    title,
    comment,
    trip_id,
    rating: Number(rating),
  } satisfies NewReview);
