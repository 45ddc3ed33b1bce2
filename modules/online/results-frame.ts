import { onDemand } from 'core/browser/on-demand';

/** Stands around the pages of online experiences and holds their list. Those pages come together with it. */
export const OnlineResultsFrame = onDemand(() => import('./components/OnlineResultsProvider'));
