import { getAgendaTimes, getAvailability, getAvailabilityByHost } from 'core/api/agenda';
import { answerOf } from 'core/api/answer-of';
import { getExperience, getTopExperiences, SuggestionsApi } from 'core/api/experiences';
import { isApiError } from 'core/http/api-client';
import type { MovedExperience } from 'core/records/experience';
import type { Dispatcher } from 'core/store/store-set';
import type { DateString } from 'core/time/days';
import type { ExperienceQuestion } from './experience-store';

/** The request that fits an experience: `sameCategory` says whether several hosts lead it, if that is known. */
function requestSuggestions(id: string, lang: string, sameCategory: boolean | null) {
  if (sameCategory === null) return SuggestionsApi.getById(id, lang);
  return sameCategory
    ? SuggestionsApi.getByIdInSameCategory(id, lang)
    : SuggestionsApi.getByIdBySameHostOrInSameCategory(id, lang);
}

/** Each of these loads ends in the store as loaded or failed; after a failure, the same action tries again. */
export const experienceActions = ({ dispatch }: Dispatcher) => {
  /** Tells the store that an experience is elsewhere or nowhere. False when the failure says neither. */
  function tellRefusal(question: ExperienceQuestion, failure: unknown) {
    if (!isApiError(failure)) return false;
    const { redirectUrl } = (failure.responseJson ?? {}) as Partial<MovedExperience>;
    if (failure.status === 410 && redirectUrl) dispatch('FETCH_EXPERIENCE_REDIRECT', { ...question, redirectUrl });
    else if (failure.status === 404) dispatch('FETCH_EXPERIENCE_NOT_FOUND', question);
    else return false;
    return true;
  }

  return {
    async fetchPopularExperiences(lang: string) {
      const list = await answerOf(getTopExperiences(lang), 'fetchPopularExperiences');
      if (!list) return;
      const popular = list.relations.filter(({ _type }) => _type === 'experience');
      dispatch('FETCH_POPULAR_EXPERIENCES_SUCCESS', popular);
    },

    async fetchExperience(id: string, lang: string, live = false) {
      const question: ExperienceQuestion = { id, lang };
      dispatch('FETCH_EXPERIENCE', { experienceId: id, lang });
      const answer = await getExperience(id, lang, live).then(
        (experience) => ({ experience }),
        (failure: unknown) => ({ failure }),
      );
      if ('failure' in answer) {
        console.log('fetchExperience', answer.failure);
        if (!tellRefusal(question, answer.failure)) dispatch('FETCH_EXPERIENCE_FAILED', question);
        return;
      }
      dispatch('FETCH_EXPERIENCE_SUCCESS', { ...question, experience: answer.experience });
      const days = await getAvailability(answer.experience.id).catch((failure: unknown) => {
        tellRefusal(question, failure);
      });
      if (days) dispatch('EXPERIENCE_FILTER:SET_EXPERIENCE_DATE', days.availability);
    },

    async fetchAvailableTimes(experienceId: string, date: DateString) {
      dispatch('FETCH_AVAILABLE_TIMES', { experienceId, date });
      const availableTimes = await answerOf(getAgendaTimes(experienceId, date), 'fetchAvailableTimes');
      if (availableTimes) dispatch('FETCH_AVAILABLE_TIMES_SUCCESS', { experienceId, date, availableTimes });
      else dispatch('FETCH_AVAILABLE_TIMES_FAILED', { experienceId, date });
    },

    async fetchAvailableDatesPerHost(experienceId: string) {
      dispatch('FETCH_AVAILABLE_DATES_PER_HOST', { experienceId });
      const availableDates = await answerOf(getAvailabilityByHost(experienceId), 'fetchAvailableDatesPerHost');
      if (availableDates) dispatch('FETCH_AVAILABLE_DATES_PER_HOST_SUCCESS', { experienceId, availableDates });
      else dispatch('FETCH_AVAILABLE_DATES_PER_HOST_FAILED', { experienceId });
    },

    async fetchSuggestions(experienceId: string, lang: string, sameCategory: boolean | null = null) {
      dispatch('FETCH_SUGGESTIONS', { experienceId });
      const response = await answerOf(requestSuggestions(experienceId, lang, sameCategory), 'fetchSuggestions');
      if (response) dispatch('FETCH_SUGGESTIONS_SUCCESS', { experienceId, response });
      else dispatch('FETCH_SUGGESTIONS_FAIL', { experienceId });
    },
  };
};
