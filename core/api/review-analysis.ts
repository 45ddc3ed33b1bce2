import { apiClient } from 'core/http/api-client';
import type { ReviewLink, ReviewSentiment } from 'core/records/review';
import { serviceSettings } from 'core/settings/services';

/** The service has an origin of its own, which learns nothing of who asks. */
const ask = <Answer>(question: string, id: string) =>
  apiClient(`${serviceSettings.reviewAnalysis}/${question}/${encodeURIComponent(id)}`).get<Answer>(
    false,
    undefined,
    undefined,
    'cors',
  );

/** Whether the words of a review are as warm as its rating. */
export const getReviewSentiment = (reviewId: string) => ask<ReviewSentiment>('sentiment-analysis', reviewId);

/** Where an experience can be reviewed on Tripadvisor. */
export const getTripadvisorReviewLink = (experienceId: string) => ask<ReviewLink>('ta-review-link', experienceId);
