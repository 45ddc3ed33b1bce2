import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLateStore } from 'core/store/bindings';
import { searchStore } from 'modules/search/search-flux';
import type { SearchFilters } from 'modules/search/search-filters';

/** How many results a set of filters has, as far as they were asked for. */
export function useResultCount(filters: SearchFilters) {
  const result = useLateStore(searchStore, (store) => store.getSearchResult(filters));
  const status = result?.pages[0]?.status;
  return {
    amountOfResults: result?.maxResults ?? 0,
    /** Also true before anybody has asked. */
    isLoading: status === undefined || status === LOADING_STATUS.LOADING,
    hasFailed: status === LOADING_STATUS.FAILED,
  };
}
