import { hub } from 'core/hub';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import type { LateArea } from 'core/store/store-set';
import { searchActions } from './search-actions';
import { SearchStore } from './search-store';

const SEARCH = {
  createStores: () => ({ SearchStore: new SearchStore() }),
  createActions: (stores) => ({ search: searchActions(stores) }),
} satisfies LateArea<object, object>;

/** The store set with what was found. */
const searchFlux = () => hub.flux.with(SEARCH);
export const searchStore = () => searchFlux().store('SearchStore');
export const searchLoads = () => searchFlux().actions.search;

/** How the experiences of the search on the page are spread over the further choices. */
export function useAggregations() {
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  return useLateStore(searchStore, (store) => store.getAggregations(filters));
}
