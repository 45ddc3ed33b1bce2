import { LOADING_STATUS } from 'core/constants/loading-status';
import type { OnlineResultsState } from './online-results';

/** The first experiences of the list of all stand above it. */
const TOP_PICKS = 3;
/** By how many the list grows at a press, and as many are asked for ahead. */
export const STEP = 12;

/** The favourites, which only the list of all has, and what is on show of the rest. */
export function splitTopResults({ results, categoryOrTag, paging }: OnlineResultsState) {
  const held = results.data?.experiences ?? [];
  const count = !categoryOrTag && held.length > TOP_PICKS ? TOP_PICKS : 0;
  return { topResults: held.slice(0, count), experiences: held.slice(count).slice(0, paging.resultsToShow) };
}

/** Whether the backend has more, and the next press could show it. */
export const canFetchMore = ({ results, paging }: OnlineResultsState) => {
  const { totalResults = 0, pageNumber = 0, pageSize = 0, resultsToShow } = paging;
  const isNeeded = resultsToShow + STEP > (results.data?.experiences.length ?? 0);
  return isNeeded && totalResults > pageNumber * pageSize && results.status !== LOADING_STATUS.LOADING;
};

export const hasMoreToShow = ({ categoryOrTag, paging: { resultsToShow, totalResults = 0 } }: OnlineResultsState) =>
  resultsToShow < totalResults - (categoryOrTag ? 0 : TOP_PICKS);
