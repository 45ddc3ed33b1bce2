import { answerOf } from 'core/api/answer-of';
import { getExperienceReviews, getHostReviews, getReviewsByShortIds } from 'core/api/reviews';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Review } from 'core/records/review';
import type { LoadEntry } from 'core/store/load-entry';
import { Store, type Dispatcher } from 'core/store/store-set';

type Reviews = LoadEntry<Review[]>;
type Entries = Map<string, Reviews>;
const { LOADING, LOADED, FAILED } = LOADING_STATUS;

/** The search reviews of these experiences, in this order, go by this key. */
export const searchReviewsKey = (shortIds: readonly string[]) => JSON.stringify(shortIds);

/** What guests said about experiences, about hosts, and about the results of a search. */
export class ReviewStore extends Store {
  private readonly reviews: Entries = new Map();
  private readonly hostReviews: Entries = new Map();
  private readonly searchReviews: Entries = new Map();

  constructor() {
    super();
    this.bindPages('REVIEWS', this.reviews, ({ experienceId }: { experienceId: string }) => experienceId);
    this.bindPages('HOST_REVIEWS', this.hostReviews, ({ hostId }: { hostId: string }) => hostId);
    const replace = (status: LoadingStatus) => (payload: { filters: string; response?: unknown }) => {
      const data = status === LOADED ? (payload.response as Review[]) : [];
      this.put(this.searchReviews, payload.filters, { status, data });
    };
    this.bind('SEARCH_REVIEWS:FETCH', replace(LOADING));
    this.bind('SEARCH_REVIEWS:FETCH_SUCCESS', replace(LOADED));
    this.bind('SEARCH_REVIEWS:FETCH_FAIL', replace(FAILED));
  }

  getReviewsByExperience = (experienceId: string) => this.reviews.get(experienceId) ?? null;
  getReviewsByHost = (hostId: string) => this.hostReviews.get(hostId) ?? null;
  getSearchReviews = ({ filters }: { filters: string }) => this.searchReviews.get(filters) ?? null;

  private put(entries: Entries, key: string, entry: Reviews) {
    entries.set(key, entry);
    this.changed();
  }

  /** Lists that grow page by page. What is held stays while the next page loads, and when it fails. */
  private bindPages<Of>(name: string, entries: Entries, keyOf: (payload: Of) => string) {
    const held = (payload: Of) => entries.get(keyOf(payload))?.data ?? [];
    const keep = (status: LoadingStatus) => (payload: Of) => this.put(entries, keyOf(payload), { status, data: held(payload) });
    this.bind(`${name}:FETCH`, keep(LOADING));
    this.bind(`${name}:FETCH_FAIL`, keep(FAILED));
    this.bind(`${name}:FETCH_SUCCESS`, (payload: Of & { response: Review[] }) => {
      const byId = new Map<string, Review>();
      for (const review of [...held(payload), ...payload.response]) if (!byId.has(review.id)) byId.set(review.id, review);
      this.put(entries, keyOf(payload), { status: LOADED, data: [...byId.values()] });
    });
  }
}

/** Where a page begins: at the number of reviews that are already there. */
interface ReviewPage {
  offset?: number;
  limit?: number;
  language?: string;
}

export const reviewActions = ({ dispatch }: Dispatcher) => ({
  async fetchReviewsByExperience({
    experienceId,
    offset = 0,
    limit = 5,
    language = 'en',
  }: ReviewPage & { experienceId: string }) {
    dispatch('REVIEWS:FETCH', { experienceId });
    const response = await answerOf(getExperienceReviews(experienceId, language, offset, limit), 'fetchReviewsByExperience');
    if (response) dispatch('REVIEWS:FETCH_SUCCESS', { experienceId, response });
    else dispatch('REVIEWS:FETCH_FAIL', { experienceId });
  },

  async fetchReviewsByHost({ hostId, offset = 0, limit = 5, language = 'en' }: ReviewPage & { hostId: string }) {
    dispatch('HOST_REVIEWS:FETCH', { hostId });
    const response = await answerOf(getHostReviews(hostId, language, offset, limit), 'fetchReviewsByHost');
    if (response) dispatch('HOST_REVIEWS:FETCH_SUCCESS', { hostId, response });
    else dispatch('HOST_REVIEWS:FETCH_FAIL', { hostId });
  },

  async fetchSearchReviews({
    shortIds,
    language = 'en',
    maxCommentLength = 300,
  }: {
    shortIds: readonly string[];
    language?: string;
    maxCommentLength?: number;
  }) {
    const filters = searchReviewsKey(shortIds);
    dispatch('SEARCH_REVIEWS:FETCH', { filters });
    const response = await answerOf(getReviewsByShortIds({ shortIds, language, maxCommentLength }), 'fetchSearchReviews');
    if (response) dispatch('SEARCH_REVIEWS:FETCH_SUCCESS', { filters, response });
    else dispatch('SEARCH_REVIEWS:FETCH_FAIL', { filters });
  },
});
