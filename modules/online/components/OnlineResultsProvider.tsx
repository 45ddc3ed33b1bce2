/*
 * Keeps the search results of the online pages in one reducer and hands them down by context,
 * together with the actions that change them. A fetch first tells the reducer that it starts, then
 * awaits the search, and ends by telling it either the experiences with their total or the
 * failure. Callers get no rejected promise from a failed search; they learn of it from the state.
 */
import { useMemo, useReducer, type ReactNode } from 'react';
import { searchWithOthers } from 'core/api/search';
import { Translator } from 'core/i18n/translator';
import { ONLINE_TAGS } from 'modules/online/online-categories';
import {
  NO_RESULTS,
  OnlineResultsContext,
  reduceOnlineResults,
  type OnlineResults,
  type OnlineResultsAction,
  type ResultsPage,
} from 'modules/online/online-results';

const isTag = (value: string) => ONLINE_TAGS.some((tag) => tag.value === value);

/**
 * One value serves both filters: a known tag goes into 'tags.items[]', another value into
 * 'subcategory.items[]'. An empty one adds no filter, since spreading it adds no key.
 */
const search = ({ categoryOrTag, pageNumber, pageSize }: ResultsPage) =>
  searchWithOthers({
    page: pageNumber,
    adults: 1,
    'activityType.activity': 'online',
    ...(categoryOrTag && { [isTag(categoryOrTag) ? 'tags.items[]' : 'subcategory.items[]']: categoryOrTag }),
    lang: Translator.getLanguageCode(),
    pagesize: pageSize,
    sort: 'popularity',
    sortorder: 'desc',
  });

/** Holds the list of online experiences for as long as a guest is on their pages. */
export default function OnlineResultsProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(reduceOnlineResults, NO_RESULTS);
  const actions = useMemo((): OnlineResults['actions'] => {
    const tell = (action: OnlineResultsAction) => {
      console.debug(`Dispatcher: ${action.type}`);
      dispatch(action);
    };
    return {
      async fetchResults(page) {
        tell({ type: 'FETCH_RESULTS', ...page });
        try {
          // An answer without hits counts as a success, with no experiences and a total of 0.
          const { hits = [], total = 0 } = (await search(page)).all?.hits ?? {};
          const experiences = hits.map(({ _source }) => _source);
          tell({ type: 'FETCH_RESULTS_SUCCESS', ...page, experiences, totalResults: total });
        } catch (failure) {
          console.error(failure);
          tell({ type: 'FETCH_RESULTS_ERROR', categoryOrTag: page.categoryOrTag });
        }
      },
      setResultsToShow: ({ resultsToShow }) => tell({ type: 'SET_RESULTS_TO_SHOW', resultsToShow }),
    };
  }, []);
  // The value changes only with the state, so a render of the provider alone doesn't make readers
  // of the context render again.
  return <OnlineResultsContext value={useMemo(() => ({ state, actions }), [state, actions])}>{children}</OnlineResultsContext>;
}
