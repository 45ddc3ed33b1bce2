/*
 * Asks for guests' reviews of the leading search hits and attaches to each review the experience
 * it is about. The request is built from shortened hit ids, the language and a length limit for
 * comments. The answer's state passes through unchanged apart from its data.
 */
import { getReviewsByShortIds } from 'core/api/reviews';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { Review } from 'core/records/review';
import type { Load } from 'core/store/load-entry';

const MOST = 10;

/** A review with its experience, where that is among the results. */
export type SearchReview = Review & { experience?: Experience };

const reviewsOfResults = question(getReviewsByShortIds);

/** What guests said about the first ten results. */
export function useSearchReviews(
  hits: readonly SearchHit<Experience>[],
  maxCommentLength = 300,
): Load<SearchReview[] | undefined> {
  const { language } = useTranslation();
  // Ids are cut to eight characters, and hits beyond the tenth aren't asked about.
  const shortIds = hits.slice(0, MOST).map(({ _id }) => _id.slice(0, 8));
  const load = useLoad(reviewsOfResults({ shortIds, language, maxCommentLength }), { staleTime: Infinity });
  // Matches on the full id in _source, not on the short one, and looks through all hits.
  const find = (id: string) => hits.find(({ _source }) => _source.id === id)?._source;
  return { ...load, data: load.data?.map((review) => ({ ...review, experience: find(review.experience_id) })) };
}
