/*
 * Holds the trial's list of recommendations and the ids that the host has ticked, and works out
 * the next state for each action. It begins with the samples already loaded, so no fetch is needed
 * before the first page.
 */
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import { SAMPLE_RECOMMENDATIONS, type SampleRecommendation } from './sample-recommendations';

interface SampleState {
  recommendations: { data: readonly SampleRecommendation[]; status: LoadingStatus };
  /** Ids, in the order in which they were chosen. */
  selectedRecommendations: readonly string[];
}

export type SampleAction =
  | { type: 'FETCH_RECOMMENDATIONS' | 'RESET' }
  | { type: 'FETCH_RECOMMENDATIONS_SUCCESS' | 'FETCH_RECOMMENDATIONS_ERROR'; data: readonly SampleRecommendation[] }
  | { type: 'TOGGlE_RECOMMENDATION'; id: string };

const { INITIAL, LOADING, LOADED, FAILED } = LOADING_STATUS;

export const SAMPLE_STATE: SampleState = {
  recommendations: { data: SAMPLE_RECOMMENDATIONS, status: LOADED },
  selectedRecommendations: [],
};

/**
 * Drops the selection together with the list, so that no id is left pointing at a recommendation
 * that is gone.
 */
const emptied = (status: LoadingStatus): SampleState => ({ recommendations: { data: [], status }, selectedRecommendations: [] });

export function sampleRecommendationsReducer(state: SampleState, action: SampleAction): SampleState {
  const { selectedRecommendations: selected } = state;
  switch (action.type) {
    case 'FETCH_RECOMMENDATIONS':
      return emptied(LOADING);
    case 'RESET':
      return emptied(INITIAL);
    case 'FETCH_RECOMMENDATIONS_SUCCESS':
      return { ...state, recommendations: { data: action.data, status: LOADED } };
    case 'FETCH_RECOMMENDATIONS_ERROR':
      return { ...state, recommendations: { data: action.data, status: FAILED } };
    case 'TOGGlE_RECOMMENDATION': {
      // Filtering doubles as the test for presence. With "1" and "4" selected, toggling "1" leaves
      // a shorter list, "4", which is the answer. Toggling "1" again removes nothing, so it is
      // added at the end: "4", "1".
      const rest = selected.filter((id) => id !== action.id);
      return { ...state, selectedRecommendations: rest.length < selected.length ? rest : [...selected, action.id] };
    }
  }
}
