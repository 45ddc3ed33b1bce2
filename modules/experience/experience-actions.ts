import { getAgendaTimes, getAvailability, getAvailabilityByHost } from 'core/api/agenda';
import { answerOrNothing } from 'core/api/answer-or-nothing';
import { getExperience, SuggestionsApi } from 'core/api/experiences';
import { isApiError } from 'core/http/api-client';
import type { MovedExperience } from 'core/records/experience';
import { load } from 'core/store/load';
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

  async function fetchAvailableDates(experienceId: string) {
    const { availability } = await getAvailability(experienceId);
    dispatch('FETCH_AVAILABLE_DATES_SUCCESS', { experienceId, availableDates: availability });
  }

  return {
    async fetchExperience(id: string, lang: string, live = false) {
      const question: ExperienceQuestion = { id, lang };
      dispatch('FETCH_EXPERIENCE', { experienceId: id, lang });
      const answer = await getExperience(id, lang, live)
        .then((experience) => {
          dispatch('FETCH_EXPERIENCE_SUCCESS', { ...question, experience });
          return { experience };
        })
        .catch((failure: unknown) => ({ failure }));
      if ('failure' in answer) {
        console.log('fetchExperience', answer.failure);
        if (!tellRefusal(question, answer.failure)) dispatch('FETCH_EXPERIENCE_FAILED', question);
        return;
      }
      await fetchAvailableDates(answer.experience.id).catch((failure: unknown) => tellRefusal(question, failure));
    },

    /** Reads anew when an experience can be booked: its page has been open for long. */
    refreshAvailability(experienceId: string) {
      dispatch('FORGET_AVAILABLE_TIMES');
      void answerOrNothing(fetchAvailableDates(experienceId), 'refreshAvailability');
    },

    fetchAvailableTimes: (experienceId: string, date: DateString) =>
      load(dispatch, 'FETCH_AVAILABLE_TIMES', { experienceId, date }, { availableTimes: getAgendaTimes(experienceId, date) }),

    fetchAvailableDatesPerHost: (experienceId: string) =>
      load(dispatch, 'FETCH_AVAILABLE_DATES_PER_HOST', { experienceId }, { availableDates: getAvailabilityByHost(experienceId) }),

    fetchSuggestions(experienceId: string, lang: string, sameCategory: boolean | null = null) {
      const response = requestSuggestions(experienceId, lang, sameCategory);
      return load(dispatch, 'FETCH_SUGGESTIONS', { experienceId }, { response }, 'FAIL');
    },
  };
};
