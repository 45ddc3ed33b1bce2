import { answerOrNothing } from 'core/api/answer-or-nothing';
import { getFamilyFriendlyExperiences, searchExperiences } from 'core/api/search';
import { SortingType } from 'core/api/search-address';
import { load } from 'core/store/load';
import type { Dispatcher } from 'core/store/store-set';
import { dayAt } from 'core/time/days';
import { filled } from './catalogue/guest-filters';
import { Availability, findFilter, putFilter, type SearchFilters } from './search-filters';
import type { FamilyFriendlyPlace, SearchQuestion } from './search-store';

const AVAILABILITY = 'other.availability.items[]';

/** What is available today or tomorrow is so by the clock of the place, which is known once something was found there. */
function withDayAtPlace(question: SearchQuestion, offset?: string): SearchQuestion {
  const [when] = findFilter(question.activeFilters, AVAILABILITY)?.subOptions ?? [];
  if (!when || !offset) return question;
  const day = dayAt(offset, when.value === Availability.TOMORROW ? 1 : 0);
  return { ...question, activeFilters: putFilter(question.activeFilters, filled('date.from', day)) };
}

const requestFamilyFriendlyList = async ({ country, city, lang }: FamilyFriendlyPlace) =>
  (await getFamilyFriendlyExperiences(country, city, lang)).relations;

/** How far the clocks of cities are from UTC. */
const clocks = new Map<string, string>();

export const searchActions = ({ dispatch }: Dispatcher) => ({
  /**
   * Asks for one page. After a failure, the same call tries again. One that is read anew `quietly` stays as it was until the
   * answer has come.
   */
  async fetchSearchResults(filters: SearchFilters, sorting: SortingType = SortingType.DEFAULT, quietly = false) {
    const question: SearchQuestion = { ...structuredClone(filters), page: filters.page ?? 1, sorting };
    if (!quietly) dispatch('FETCH_SEARCH', question);
    const { city } = question;
    const asked = withDayAtPlace(question, city ? clocks.get(city) : undefined);
    const taken = searchExperiences(asked, sorting).then((answer) => {
      dispatch('FETCH_SEARCH_SUCCESS', { result: answer, filters: question });
      return answer;
    });
    const result = await answerOrNothing(taken, 'fetchSearchResults');
    if (!result) return dispatch('FETCH_SEARCH_ERROR', { filters: question });
    const [first] = result.all.hits.hits;
    if (first && city) clocks.set(city, first._source.timeZoneOffset);
    if (first && question.page === 1) dispatch('SEARCH:ADD_RECENT_SEARCH', { filters: question });
  },
  fetchFamilyFriendlyList({ country, city, lang }: FamilyFriendlyPlace) {
    const place = { country, city, lang };
    return load(dispatch, 'FETCH_FAMILY_FRIENDLY_LIST', place, { result: requestFamilyFriendlyList(place) }, 'ERROR');
  },
  setSorting: (type: SortingType) => dispatch('SET_SORTING', type),
});
