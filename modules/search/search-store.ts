/*
 * Holds search results, family friendly lists, recent searches and the chosen order in memory, fed
 * by dispatched actions. FETCH_SEARCH puts a loading page into the entry for its filters; the
 * success or error action finds that entry by the same key and replaces the page, so a question
 * has to be dispatched before its answer counts. Page and order are not part of the key but lie
 * inside the entry, and an answer in another order than the entry's is dropped. Handlers replace
 * entries with new objects and call `changed()` after writing.
 */
import { NO_SEARCH_TEXTS } from 'core/api/read-search';
import { SortingType } from 'core/api/search-address';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { ExperienceSearchResult, SearchFacets, SearchTexts } from 'core/records/search';
import type { LoadEntry } from 'core/store/load-entry';
import { Store } from 'core/store/store-set';
import { isPast } from './guests-and-dates';
import { addRecentSearch, readRecentSearches } from './recent-searches';
import type { SearchFilters } from './search-filters';

/** One page of one search, in one order. */
export interface SearchQuestion extends SearchFilters {
  page: number;
  sorting: SortingType;
}

export interface SearchResultPage {
  page: number;
  /** A page that failed can be asked for again. */
  status: LoadingStatus;
  /**
   * Empty while the page loads and after it failed, so only `status` tells whether nothing was
   * found.
   */
  data: SearchHit<Experience>[];
  aggregations?: SearchFacets;
  /** When the answer came, in milliseconds since 1970. */
  answeredAt?: number;
}

/** Everything found for a set of filters so far. */
export interface SearchResult extends Omit<SearchTexts, 'topSearchesTitle'> {
  /** In ascending order, without those that nobody asked for. */
  pages: SearchResultPage[];
  /** The order that the pages have. */
  sorting: SortingType;
  /** On all pages; absent until the first answer. */
  maxResults?: number;
  topSearchesTitleText: string;
  hostAggregations?: ExperienceSearchResult['hosts'];
  otherBySubcategory?: SearchHit<Experience>[];
  otherThingsToDo?: { title: string; data: SearchHit<Experience>[] }[];
}

export interface FamilyFriendlyPlace {
  country: string;
  city: string;
  lang: string;
}
/**
 * The data is null while the list loads and after a failure, so asking again drops an earlier
 * list.
 */
type FamilyFriendlyList = LoadEntry<Experience[] | null>;

declare module 'core/store/store-set' {
  interface ActionPayloads {
    'SEARCH:ADD_RECENT_SEARCH': { filters: SearchFilters };
    FETCH_SEARCH: SearchQuestion;
    /**
     * The question comes back with the answer, because the store needs its filters, page and order
     * to find what was waiting.
     */
    FETCH_SEARCH_SUCCESS: { filters: SearchQuestion; result: ExperienceSearchResult };
    FETCH_SEARCH_ERROR: { filters: SearchQuestion };
    FETCH_FAMILY_FRIENDLY_LIST: FamilyFriendlyPlace;
    FETCH_FAMILY_FRIENDLY_LIST_SUCCESS: FamilyFriendlyPlace & { result: Experience[] };
    FETCH_FAMILY_FRIENDLY_LIST_ERROR: FamilyFriendlyPlace;
    SET_SORTING: SortingType;
  }
}

/** The same for all pages and orders of a search. */
const keyOf = ({ lang, country, city, activeFilters }: Omit<SearchFilters, 'page'>) =>
  JSON.stringify([
    lang,
    country,
    city,
    activeFilters.map(({ uid, value, subOptions }) => [uid, value, subOptions.map((option) => option.value)]),
  ]);

/**
 * Without filters the key looks like `["en","france","paris",[]]`. A search can have the same key,
 * but lives in another map.
 */
const keyOfPlace = (place: FamilyFriendlyPlace) => keyOf({ ...place, activeFilters: [] });

/**
 * Replaces the page of the same number or adds it: 2 put into 1 and 3 gives 1, 2, 3. The list
 * passed in is not altered, since the sorting works on a copy.
 */
const putPage = (pages: readonly SearchResultPage[], page: SearchResultPage) =>
  [...pages.filter((one) => one.page !== page.page), page].sort((a, b) => a.page - b.page);

/** The sub-categories that make up the activities. */
export const COUNTED_AS_ACTIVITIES = [
  'sports-leisure',
  'cooking-classes',
  'workshops',
  'home-dinners',
  'tastings',
  'wildlife-nature',
];

/** The backend counts activities by sub-category alone. */
function withActivities(aggregations?: SearchFacets) {
  const buckets = aggregations?.subcategories?.buckets;
  // A bucket for activities that is already there is kept, as a second one would repeat the key.
  if (!buckets || buckets.some(({ key }) => key === 'activities')) return aggregations;
  // With tastings 4, workshops 3 and another bucket of 10, activities get 7. The counted buckets
  // stay in the list too, so adding up all of them gives 24, not 17.
  const counted = buckets.filter(({ key }) => COUNTED_AS_ACTIVITIES.includes(String(key)));
  const doc_count = counted.reduce((sum, bucket) => sum + bucket.doc_count, 0);
  return { ...aggregations, subcategories: { buckets: [...buckets, { key: 'activities', doc_count }] } };
}

/**
 * Runs once, when the store is made; later changes come through SET_SORTING. A missing or unknown
 * `sort` gives the default order.
 */
const sortingFromAddress = () => {
  const asked = new URLSearchParams(window.location.search).get('sort');
  return Object.values(SortingType).find((sorting) => sorting === asked) ?? SortingType.DEFAULT;
};

/** What was found, for as long as the program runs. */
export class SearchStore extends Store {
  private readonly results = new Map<string, SearchResult>();
  private readonly familyFriendlyLists = new Map<string, FamilyFriendlyList>();
  private recentSearches = readRecentSearches();
  private sorting: SortingType = sortingFromAddress();

  constructor() {
    super();
    this.bind('SEARCH:ADD_RECENT_SEARCH', this.addRecentSearch);
    this.bind('ACCOUNT_LEFT', () => {
      this.recentSearches = readRecentSearches(); // the next one's, who may have begun in another window
      this.changed();
    });
    this.bind('FETCH_SEARCH', this.onFetchSearch);
    this.bind('FETCH_SEARCH_SUCCESS', this.onFetchSearchSuccess);
    this.bind('FETCH_SEARCH_ERROR', this.onFetchSearchError);
    // Makes the handler for one status. The three actions write the same entry, and just the
    // success brings a `result`.
    const list = (status: LoadingStatus) => (payload: FamilyFriendlyPlace & { result?: Experience[] }) => {
      this.familyFriendlyLists.set(keyOfPlace(payload), { status, data: payload.result ?? null });
      this.changed();
    };
    this.bind('FETCH_FAMILY_FRIENDLY_LIST', list(LOADING_STATUS.LOADING));
    this.bind('FETCH_FAMILY_FRIENDLY_LIST_SUCCESS', list(LOADING_STATUS.LOADED));
    this.bind('FETCH_FAMILY_FRIENDLY_LIST_ERROR', list(LOADING_STATUS.FAILED));
    this.bind('SET_SORTING', this.setSorting);
  }

  /**
   * Undefined until the search was first asked for. The key keeps the sequence of the active
   * filters, so the same filters in another sequence are another search.
   */
  getSearchResult(filters: SearchFilters) {
    return this.results.get(keyOf(filters));
  }

  /** How the experiences found are spread over the further choices. */
  getAggregations(filters: SearchFilters) {
    // Taken from the lowest page asked for, which need not be the first one. Undefined while that
    // page loads or after it failed.
    return this.getSearchResult(filters)?.pages[0]?.aggregations;
  }

  getFamilyFriendlyList(place: FamilyFriendlyPlace) {
    return this.familyFriendlyLists.get(keyOfPlace(place));
  }

  getRecentSearches() {
    // Days pass without an action, so the start dates are checked on reading. The same array is
    // returned as long as none is past.
    if (this.recentSearches.some(({ dateFrom }) => isPast(dateFrom))) this.recentSearches = readRecentSearches();
    return this.recentSearches;
  }

  getSorting() {
    return this.sorting;
  }

  private onFetchSearch(question: SearchQuestion) {
    const { page, sorting } = question;
    const before = this.getSearchResult(question);
    // Pages in another order would repeat or leave out experiences.
    const others = before && before.sorting === sorting ? before.pages : [];
    const pages = putPage(others, { page, status: LOADING_STATUS.LOADING, data: [] });
    // The sequence of the spreads matters: empty texts first, then what an earlier answer brought,
    // so that texts and `maxResults` stay while another page loads. The new order and pages come
    // last to win over the old ones.
    this.results.set(keyOf(question), { ...NO_SEARCH_TEXTS, topSearchesTitleText: '', ...before, sorting, pages });
    this.changed();
  }

  /** The result that waits for an answer; none when the search was asked for in another order since. */
  private waiting(question: SearchQuestion) {
    const result = this.getSearchResult(question);
    return result?.sorting === question.sorting ? result : undefined;
  }

  private onFetchSearchSuccess({ result, filters }: { result: ExperienceSearchResult; filters: SearchQuestion }) {
    const waiting = this.waiting(filters);
    // If a search was asked for in one order and then in another, the first answer ends here and
    // cannot mix its page into the new list.
    if (!waiting) return;
    const { all, hosts, otherBySubcategory, otherThingsToDo, topSearchesTitle, ...texts } = result;
    // Apart from the pages, nothing is carried over from the waiting entry: texts, total and host
    // counts are those of the latest answer.
    this.results.set(keyOf(filters), {
      ...texts,
      pages: putPage(waiting.pages, {
        page: filters.page,
        status: LOADING_STATUS.LOADED,
        data: all.hits.hits,
        aggregations: withActivities(all.aggregations),
        answeredAt: Date.now(),
      }),
      sorting: filters.sorting,
      maxResults: all.hits.total,
      topSearchesTitleText: topSearchesTitle,
      hostAggregations: hosts,
      otherBySubcategory: otherBySubcategory?.hits.hits,
      otherThingsToDo: (otherThingsToDo ?? [])
        .filter(({ title }) => title)
        .map(({ title, results }) => ({ title, data: results.hits.hits })),
    });
    this.changed();
  }

  private onFetchSearchError({ filters }: { filters: SearchQuestion }) {
    const waiting = this.waiting(filters);
    const asked = waiting?.pages.find(({ page }) => page === filters.page);
    // Only a loading page can turn to failed; a late error leaves a page that has its hits
    // untouched.
    if (!waiting || asked?.status !== LOADING_STATUS.LOADING) return;
    const pages = putPage(waiting.pages, { ...asked, status: LOADING_STATUS.FAILED });
    this.results.set(keyOf(filters), { ...waiting, pages });
    this.changed();
  }

  private addRecentSearch({ filters }: { filters: SearchFilters }) {
    // A search without a country is not remembered.
    if (!filters.country) return;
    this.recentSearches = addRecentSearch(this.recentSearches, filters);
    this.changed();
  }

  /**
   * Results already held keep their own order until FETCH_SEARCH asks for them in the new one.
   */
  private setSorting(sorting: SortingType) {
    this.sorting = sorting;
    this.changed();
  }
}
