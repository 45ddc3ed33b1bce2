import { FeatureFlags } from 'core/experiments/feature-flags';
import { Analytics } from './analytics';
import { NewAnalytics } from './new-analytics';

export const usesNewAnalytics = () => FeatureFlags.isSet(FeatureFlags.flags.NEW_ANALYTICS);

/** Both services work side by side; this is the one that the program reports itself to. */
export const chosenTracker = () => (usesNewAnalytics() ? NewAnalytics : Analytics);
