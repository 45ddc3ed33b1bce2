import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { AN_HOUR, useComingBack } from 'core/browser/use-coming-back';
import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLocation } from 'core/navigation/router';
import { useLateStore } from 'core/store/bindings';
import type { SearchFilters } from 'modules/search/search-filters';
import { searchLoads, searchStore } from 'modules/search/search-flux';
import type { SearchResult, SearchResultPage } from 'modules/search/search-store';
import type { AddressedSearch } from './read-search-address';

const { LOADING, LOADED } = LOADING_STATUS;

/** Landing pages advertise what one guest pays. */
const forOneGuest = (filters: SearchFilters): SearchFilters => ({
  ...filters,
  activeFilters: filters.activeFilters.map((filter) => {
    if (filter.uid === 'adults') return { ...filter, value: 1 };
    return filter.uid === 'children' ? { ...filter, value: 0 } : filter;
  }),
});

/** The pages from the asked one on, as far as none is missing between them. */
const pagesFrom = (first: number, pages: readonly SearchResultPage[]) =>
  pages.filter(({ page }) => page >= first).filter(({ page }, at) => page === first + at);

export interface SearchResults {
  /** Texts and further sections; nothing before the first answer. */
  result?: SearchResult;
  /** Those that have arrived. */
  pages: readonly SearchResultPage[];
  /** Of the page that was asked for last. */
  status: SearchResultPage['status'];
  hasMore: boolean;
  /** They are in another order than the one that is on its way. */
  isOld: boolean;
  /** Asks for the next page, or once more for the one that failed. */
  loadMore: () => void;
}

/** What was found for a search, page by page. A view of another search is another view: give it a key. */
export function useSearchResults({ filters, sorting }: AddressedSearch): SearchResults {
  const isLanding = useLocation().pathname.startsWith('/experiences');
  const [question] = useState(() => (isLanding ? forOneGuest(filters) : filters));
  const first = question.page ?? 1;
  // A page of cards is much to draw: it is drawn in between, while the guest goes on scrolling.
  const held = useDeferredValue(useLateStore(searchStore, (store) => store.getSearchResult(question)));
  const result = held?.sorting === sorting ? held : undefined;
  const asked = pagesFrom(first, result?.pages ?? []);
  const last = asked.at(-1);
  const status = last?.status ?? LOADING;
  const next = !last || status !== LOADED ? (last?.page ?? first) : last.page + 1;

  const fetch = (page: number, quietly?: boolean) =>
    void searchLoads().fetchSearchResults({ ...question, page }, sorting, quietly);
  const loadMore = () => fetch(next);
  const renew = () => {
    for (const { page, answeredAt = Infinity } of asked) if (Date.now() - answeredAt >= AN_HOUR) fetch(page, true);
  };
  useComingBack(renew);
  const start = useEffectEvent(() => {
    if (status !== LOADED && last?.status !== LOADING) loadMore();
    renew();
  });
  // What failed on an earlier visit is asked for again, and so is everything in another order.
  useEffect(() => {
    const soon = setTimeout(start);
    return () => clearTimeout(soon);
  }, [sorting]);

  const pages = asked.filter((page) => page.status === LOADED);
  const nrReached = DEFAULT_PAGE_SIZE * (pages.at(-1)?.page ?? 0);
  const known = {
    result: pages.length ? result : undefined,
    pages,
    hasMore: nrReached < (result?.maxResults ?? 0),
  };
  const [shown, setShown] = useState(known);
  if (known.result && known.result !== shown.result) setShown(known);
  const isOld = !known.result && status !== LOADING_STATUS.FAILED;
  return { ...(isOld ? shown : known), isOld, status, loadMore };
}
