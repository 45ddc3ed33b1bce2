import { useEffect, useState } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { Translator } from 'core/i18n/translator';
import type { Review } from 'core/records/review';
import { useLateStore } from 'core/store/bindings';
import { reviewFlux, reviewStore } from './review-flux';

/** Whose reviews are read: those of a host, or of an experience. */
export type ReviewsOf = { hostId: string } | { experienceId: string };

const NONE: readonly Review[] = [];

const readStore = (of: ReviewsOf) =>
  'hostId' in of ? reviewStore().getReviewsByHost(of.hostId) : reviewStore().getReviewsByExperience(of.experienceId);

function fetchPage(of: ReviewsOf) {
  const { review } = reviewFlux().actions;
  const page = { offset: readStore(of)?.data.length ?? 0, limit: 3, language: Translator.getLanguageCode() };
  if ('hostId' in of) void review.fetchReviewsByHost({ ...page, ...of });
  else void review.fetchReviewsByExperience({ ...page, ...of, limit: window.isPreRender ? 50 : 3 });
}

/**
 * Reviews, three at a time, and whether they are read in translation. What was read before is there at once. A view stays
 * with the reviews that it began with.
 */
export function useReviews(of: ReviewsOf) {
  const entry = useLateStore(reviewStore, () => readStore(of));
  const [translated, setTranslated] = useState(false);
  useEffect(() => {
    if (!readStore(of)?.data.length) fetchPage(of);
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  return {
    reviews: entry?.data ?? NONE,
    loading: entry?.status === LOADING_STATUS.LOADING,
    hasFailed: entry?.status === LOADING_STATUS.FAILED,
    translated,
    toggleTranslated: () => setTranslated(!translated),
    fetchMore: () => fetchPage(of),
  };
}

/** What the list of reviews draws. */
export interface ReviewList {
  reviews: readonly Review[];
  loading: boolean;
  /** The last ones asked for, be they the first or further ones. */
  hasFailed: boolean;
  translated: boolean;
  onFetchMoreReviews: () => void;
  onToggleTranslated: () => void;
}
