import { fetchHostPerformance } from 'core/api/people';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';

/** How the host does by the platform's own measures. */
export const useHostPerformance = () => useLoad(['host-performance', useAccount().account?.id], fetchHostPerformance);
