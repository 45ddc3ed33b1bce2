import { Subject } from 'rxjs';

/** Asks the reviews of an experience, or those of a host, to scroll into view. */
export type ReviewScrollMessage = 'reviews' | 'SCROLL_REVIEWS_HOST';
export const reviewScrollBus = new Subject<ReviewScrollMessage>();
