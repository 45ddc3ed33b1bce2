import { fetchHostPerformance } from 'core/api/people';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const hostPerformance = question(fetchHostPerformance);

/** How the host does by the platform's own measures. */
export const useHostPerformance = () => useLoad(hostPerformance());
