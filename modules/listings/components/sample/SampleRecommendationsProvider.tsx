/*
 * Holds the recommendations and the selection in one reducer and hands both, with the actions that
 * change them, to the components below through a context. The first render starts the loading, and
 * consumers read the state again whenever it changes.
 */
import { createContext, use, useEffect, useMemo, useReducer, type ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { SAMPLE_RECOMMENDATIONS } from 'modules/listings/sample-recommendations';
import { SAMPLE_STATE, sampleRecommendationsReducer, type SampleAction } from 'modules/listings/sample-recommendations-state';

const createActions = (dispatch: (action: SampleAction) => void) => ({
  fetchRecommendations() {
    dispatch({ type: 'FETCH_RECOMMENDATIONS' });
    // The data arrives 50 ms after the request is announced, so consumers have to cope with a
    // state that has no data yet.
    setTimeout(() => dispatch({ type: 'FETCH_RECOMMENDATIONS_SUCCESS', data: SAMPLE_RECOMMENDATIONS }), 50);
  },
  toggleRecommendation: (id: string) => dispatch({ type: 'TOGGlE_RECOMMENDATION', id }),
  reset: () => dispatch({ type: 'RESET' }),
});

/**
 * Outside a provider, consumers get the initial state and actions that do nothing instead of an
 * error.
 */
const SampleContext = createContext({ state: SAMPLE_STATE, actions: createActions(() => {}) });

export const useSampleRecommendations = () => use(SampleContext);

/** Keeps the sample and what is chosen of it until the host leaves the flow. */
export function SampleRecommendationsProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(sampleRecommendationsReducer, SAMPLE_STATE);
  // React keeps dispatch the same between renders, so the actions are made once and the effect
  // below isn't restarted by them.
  const actions = useMemo(() => createActions(dispatch), []);
  const { status } = state.recommendations;
  useEffect(() => {
    // Any other status means that loading has begun already, so a toggle doesn't fetch again.
    if (status === LOADING_STATUS.INITIAL) actions.fetchRecommendations();
  }, [status, actions]);
  // A new object on every render would make all consumers render again, even with unchanged state.
  const flow = useMemo(() => ({ state, actions }), [state, actions]);
  return <SampleContext value={flow}>{children}</SampleContext>;
}
