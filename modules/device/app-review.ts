import { deviceStorage } from 'core/browser/device-storage';

/** Good moments, after which the app may ask how its user likes it. */
export const AppReviewTrigger = { PERSONALIZED_OFFER_RISED: 'personalized-offer', REVIEW_GIVEN: 'review' } as const;
export type AppReviewTrigger = (typeof AppReviewTrigger)[keyof typeof AppReviewTrigger];

export const TRIGGERING_EVENT = 'AppRating.EVENT';

/** Remembers the last good moment until the app has asked. */
export const triggerAppReview = (event: AppReviewTrigger) => deviceStorage.write(TRIGGERING_EVENT, event);
