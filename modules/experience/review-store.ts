/*
 * Fetches reviews page by page and keeps them by experience and by host. The actions start a
 * request and pass it to `load` with the name of an event; the store listens to the start, success
 * and failure events of that name. Both kinds go through the same two private methods and differ
 * only in the map they change.
 */
import { getExperienceReviews, getHostReviews } from 'core/api/reviews';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Review } from 'core/records/review';
import type { LoadEntry } from 'core/store/load-entry';
import { load } from 'core/store/load';
import { Store, type Dispatcher } from 'core/store/store-set';

type Reviews = LoadEntry<Review[]>;
type Entries = Map<string, Reviews>;
const { LOADING, LOADED, FAILED } = LOADING_STATUS;

interface OfExperience {
  experienceId: string;
}
interface OfHost {
  hostId: string;
}
interface Answer {
  response: Review[];
}

/**
 * Adds these events to the shared payload types, so `bind` and `dispatch` can check them. The
 * names must match those used in the constructor and in the actions.
 */
declare module 'core/store/store-set' {
  interface ActionPayloads {
    'REVIEWS:FETCH': OfExperience;
    'REVIEWS:FETCH_SUCCESS': OfExperience & Answer;
    'REVIEWS:FETCH_FAIL': OfExperience;
    'HOST_REVIEWS:FETCH': OfHost;
    'HOST_REVIEWS:FETCH_SUCCESS': OfHost & Answer;
    'HOST_REVIEWS:FETCH_FAIL': OfHost;
  }
}

/** What guests said about experiences and about hosts. */
export class ReviewStore extends Store {
  private readonly reviews: Entries = new Map();
  private readonly hostReviews: Entries = new Map();

  constructor() {
    super();
    const { reviews, hostReviews } = this;
    this.bind('REVIEWS:FETCH', ({ experienceId }) => this.mark(reviews, experienceId, LOADING));
    this.bind('REVIEWS:FETCH_SUCCESS', ({ experienceId, response }) => this.addPage(reviews, experienceId, response));
    this.bind('REVIEWS:FETCH_FAIL', ({ experienceId }) => this.mark(reviews, experienceId, FAILED));

    this.bind('HOST_REVIEWS:FETCH', ({ hostId }) => this.mark(hostReviews, hostId, LOADING));
    this.bind('HOST_REVIEWS:FETCH_SUCCESS', ({ hostId, response }) => this.addPage(hostReviews, hostId, response));
    this.bind('HOST_REVIEWS:FETCH_FAIL', ({ hostId }) => this.mark(hostReviews, hostId, FAILED));
  }

  /**
   * Null means that nothing was ever asked for this id; an entry with an empty list means that a
   * request was at least begun.
   */
  getReviewsByExperience = (experienceId: string) => this.reviews.get(experienceId) ?? null;
  getReviewsByHost = (hostId: string) => this.hostReviews.get(hostId) ?? null;

  /**
   * The single place that writes to the maps, so no change goes without a notice to the listeners.
   */
  private put(entries: Entries, key: string, entry: Reviews) {
    entries.set(key, entry);
    this.changed();
  }

  /** What is held stays while the next page loads, and when it fails. */
  private mark(entries: Entries, key: string, status: LoadingStatus) {
    // A first request has no entry yet and starts with an empty list.
    this.put(entries, key, { status, data: entries.get(key)?.data ?? [] });
  }

  private addPage(entries: Entries, key: string, page: Review[]) {
    const byId = new Map<string, Review>();
    // Pages may overlap. Held reviews come first and the first copy of an id wins: r1, r2 followed
    // by a page of r2, r3 gives r1, r2, r3.
    for (const review of [...(entries.get(key)?.data ?? []), ...page]) if (!byId.has(review.id)) byId.set(review.id, review);
    // An empty page also ends in LOADED, with the list as it was.
    this.put(entries, key, { status: LOADED, data: [...byId.values()] });
  }
}

/** Where a page begins: at the number of reviews that are already there. */
interface ReviewPage {
  /**
   * The caller counts: with five reviews held, the next page needs offset 5. Left out, it is 0 and
   * the first page is asked for again.
   */
  offset?: number;
  limit?: number;
  language?: string;
}

export const reviewActions = ({ dispatch }: Dispatcher) => ({
  fetchReviewsByExperience({ experienceId, offset = 0, limit = 5, language = 'en' }: ReviewPage & OfExperience) {
    const response = getExperienceReviews(experienceId, language, offset, limit);
    // The event name and "FAIL" together must give the declared `REVIEWS:FETCH_FAIL`. The id
    // travels in the payload, so the store knows which entry an answer belongs to.
    return load(dispatch, 'REVIEWS:FETCH', { experienceId }, { response }, 'FAIL');
  },

  fetchReviewsByHost({ hostId, offset = 0, limit = 5, language = 'en' }: ReviewPage & OfHost) {
    const response = getHostReviews(hostId, language, offset, limit);
    return load(dispatch, 'HOST_REVIEWS:FETCH', { hostId }, { response }, 'FAIL');
  },
});
