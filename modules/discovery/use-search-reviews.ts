import { useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { Review } from 'core/records/review';
import { useLateStore } from 'core/store/bindings';
import { reviewFlux, reviewStore } from 'modules/experience/review-flux';
import { searchReviewsKey } from 'modules/experience/review-store';

const MOST = 10;

/** A review with its experience, where that is among the results. */
export type SearchReview = Review & { experience?: Experience };

/** What guests said about the first ten results. Each view asks about its own results: give it a key. */
export function useSearchReviews(hits: readonly SearchHit<Experience>[], maxCommentLength?: number) {
  const { language } = useTranslation();
  const shortIds = hits.slice(0, MOST).map(({ _id }) => _id.slice(0, 8));
  const key = searchReviewsKey(shortIds);
  const entry = useLateStore(reviewStore, (reviews) => reviews.getSearchReviews({ filters: key }));

  useEffect(() => {
    const known = reviewStore().getSearchReviews({ filters: key })?.status;
    if (known === LOADING_STATUS.LOADED || known === LOADING_STATUS.LOADING) return undefined;
    const question = { shortIds: JSON.parse(key) as string[], language, maxCommentLength };
    const soon = setTimeout(() => void reviewFlux().actions.review.fetchSearchReviews(question));
    return () => clearTimeout(soon);
  }, [key, language, maxCommentLength]);

  const find = (id: string) => hits.find(({ _source }) => _source.id === id)?._source;
  return {
    loading: !entry || entry.status === LOADING_STATUS.LOADING,
    reviews: (entry?.data ?? []).map((review): SearchReview => ({ ...review, experience: find(review.experience_id) })),
  };
}
