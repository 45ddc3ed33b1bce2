/*
 * Holds one list of online experiences at a time and describes how it changes. Asking for a list
 * makes its category the current one, and successes and failures count only while they carry that
 * same category. Pages are joined in the order in which they arrive, so they should be asked for
 * one after the other. The context hands state and actions to components.
 */
import { createContext, use } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import type { LoadEntry } from 'core/store/load-entry';

const { INITIAL, LOADING, LOADED, FAILED } = LOADING_STATUS;

/** The online experiences of one category or tag, or all of them. Pages of the list are added as the guest goes on. */
export interface OnlineResultsState {
  /**
   * `data` is null before the first page and after a failure.
   */
  results: LoadEntry<{ experiences: Experience[] } | null>;
  categoryOrTag?: string;
  paging: {
    /** How many of them are on show. */
    resultsToShow: number;
    totalResults?: number;
    pageNumber?: number;
    pageSize?: number;
  };
}

/** Which page of which list. */
export interface ResultsPage {
  categoryOrTag?: string;
  pageNumber: number;
  pageSize: number;
}

export type OnlineResultsAction =
  | ({ type: 'FETCH_RESULTS' } & ResultsPage)
  | ({ type: 'FETCH_RESULTS_SUCCESS'; experiences: Experience[]; totalResults: number } & ResultsPage)
  | { type: 'FETCH_RESULTS_ERROR'; categoryOrTag?: string }
  | { type: 'SET_RESULTS_TO_SHOW'; resultsToShow: number };

/**
 * No category means the list of all, so that list already counts as the current one before
 * anything is asked for.
 */
export const NO_RESULTS: OnlineResultsState = { results: { status: INITIAL, data: null }, paging: { resultsToShow: 0 } };

export function reduceOnlineResults(state: OnlineResultsState, action: OnlineResultsAction): OnlineResultsState {
  const { results, paging } = state;
  // Comes first because this action carries no category, and the comparison below would take that
  // for the list of all.
  if (action.type === 'SET_RESULTS_TO_SHOW') return { ...state, paging: { ...paging, resultsToShow: action.resultsToShow } };
  const isHeld = action.categoryOrTag === state.categoryOrTag;
  // Asking again for the current list keeps its experiences on hand while the next page loads.
  // Another category drops experiences and paging together, so that totals of one list never stand
  // beside experiences of another.
  if (action.type === 'FETCH_RESULTS')
    return isHeld
      ? { ...state, results: { ...results, status: LOADING } }
      : { ...NO_RESULTS, categoryOrTag: action.categoryOrTag };
  // The guest has gone on to another list meanwhile.
  if (!isHeld) return state;
  // Earlier pages go too, while `paging` stays as it was. Going on after a failure therefore means
  // starting with page 1.
  if (action.type === 'FETCH_RESULTS_ERROR') return { ...state, results: { status: FAILED, data: null } };
  const { experiences, totalResults, pageNumber, pageSize } = action;
  // Page 1 begins the list anew, later pages are added behind: 15 held and page 2 with 15 make 30.
  const held = pageNumber > 1 ? (results.data?.experiences ?? []) : [];
  return {
    ...state,
    results: { status: LOADED, data: { experiences: [...held, ...experiences] } },
    paging: { ...paging, totalResults, pageNumber, pageSize },
  };
}

export interface OnlineResults {
  state: OnlineResultsState;
  actions: {
    fetchResults: (page: ResultsPage) => Promise<void>;
    setResultsToShow: (count: { resultsToShow: number }) => void;
  };
}

/**
 * Without a provider around them, components read an empty list and their requests do nothing,
 * rather than throw.
 */
export const OnlineResultsContext = createContext<OnlineResults>({
  state: NO_RESULTS,
  actions: { fetchResults: async () => {}, setResultsToShow: () => {} },
});
export const useOnlineResults = () => use(OnlineResultsContext);
