import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { NewReview, Review } from 'core/records/review';

/** Reviews of an experience, newest first, from the given place in the list on. */
export const getExperienceReviews = (experienceId: string, lang: string, from: number, limit: number) =>
  apiClient(withQueryValues(address`/api/v1/review/experience/${experienceId}`, { lang, limit, from })).get<Review[]>();

export const getHostReviews = (hostId: string, lang: string, from: number, limit: number) =>
  apiClient(withQueryValues(address`/api/v1/review/host/${hostId}`, { lang, limit, from })).get<Review[]>();

export interface ReviewsByShortIds {
  shortIds: readonly string[];
  language: string;
  maxCommentLength: number;
}

export const getReviewsByShortIds = ({ shortIds, language, maxCommentLength }: ReviewsByShortIds) =>
  apiClient(
    withQueryValues(address`/api/v1/review/by-experience-short-ids`, {
      ids: shortIds.join(','),
      lang: language,
      max_comment_length: maxCommentLength,
    }),
  ).get<Review[]>();

/** A few voices about any of several hosts. */
export const getReviewsByHosts = (prettyUrls: readonly string[], lang: string) =>
  apiClient(
    withQueryValues(address`/api/v1/review/by-host-pretty-urls`, {
      urls: prettyUrls.join(','),
      lang,
      max_comment_length: 400,
      limit: 3,
    }),
  ).get<Review[]>();

export const getReview = (id: string) => apiClient(address`/api/v1/review/${id}`).get<Review>();

export const postReview = ({ title, comment, trip_id, rating }: Omit<NewReview, 'rating'> & { rating: number | string }) =>
  apiClient(address`/api/v2/review`, { repeat: false }).post<Pick<Review, 'id' | 'rating' | 'comment'>>({
    title,
    comment,
    trip_id,
    rating: Number(rating),
  } satisfies NewReview);
