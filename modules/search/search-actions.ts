import { answerOf } from 'core/api/answer-of';
import { getFamilyFriendlyExperiences, searchExperiences } from 'core/api/search';
import { SortingType } from 'core/api/search-address';
import { load } from 'core/store/load';
import type { Dispatcher } from 'core/store/store-set';
import type { SearchFilters } from './search-filters';
import type { FamilyFriendlyPlace, SearchQuestion } from './search-store';

const requestFamilyFriendlyList = async ({ country, city, lang }: FamilyFriendlyPlace) =>
  (await getFamilyFriendlyExperiences(country, city, lang)).relations;

export const searchActions = ({ dispatch }: Dispatcher) => ({
  /**
   * Asks for one page. After a failure, the same call tries again. One that is read anew `quietly` stays as it was until the
   * answer has come.
   */
  async fetchSearchResults(filters: SearchFilters, sorting: SortingType = SortingType.DEFAULT, quietly = false) {
    const question: SearchQuestion = { ...structuredClone(filters), page: filters.page ?? 1, sorting };
    if (!quietly) dispatch('FETCH_SEARCH', question);
    const result = await answerOf(searchExperiences(question, sorting), 'fetchSearchResults');
    if (!result) return dispatch('FETCH_SEARCH_ERROR', { filters: question });
    dispatch('FETCH_SEARCH_SUCCESS', { result, filters: question });
    const foundSomething = result.all.hits.hits.length > 0;
    if (foundSomething && question.page === 1) dispatch('SEARCH:ADD_RECENT_SEARCH', { filters: question });
  },
  fetchFamilyFriendlyList({ country, city, lang }: FamilyFriendlyPlace) {
    const place = { country, city, lang };
    return load(dispatch, 'FETCH_FAMILY_FRIENDLY_LIST', place, { result: requestFamilyFriendlyList(place) }, 'ERROR');
  },
  setSorting: (type: SortingType) => dispatch('SET_SORTING', type),
});
