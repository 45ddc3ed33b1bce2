import { getReviewSentiment, getTripadvisorReviewLink } from 'core/api/review-analysis';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { GuestTrip } from 'core/records/trip';

/** Of ten: from here on a review is worth repeating elsewhere. */
const HIGH_RATING = 7;
const isWebPage = (link = '') => /^https?:\/\//.test(link);

const reviewSentiment = question(getReviewSentiment);
const tripadvisorLink = question(getTripadvisorReviewLink);

/** Where a review can be repeated, if its rating and its words are good enough for that. */
export function useRepeatableReview(experienceId = '', review: GuestTrip['review']) {
  const { id = '', rating = 0, comment } = review ?? {};
  const isHigh = !!id && rating >= HIGH_RATING;
  const sentiment = useLoad(reviewSentiment(id), { staleTime: Infinity, enabled: isHigh });
  const found = useLoad(tripadvisorLink(experienceId), { staleTime: Infinity, enabled: isHigh && !!experienceId });
  const isLoading = isHigh && !!experienceId && [sentiment, found].some(({ status }) => status === LOADING_STATUS.LOADING);
  const link = found.data?.link;
  return { isLoading, link: isHigh && comment && sentiment.data?.is_positive_review && isWebPage(link) ? link : undefined };
}
