import { getItineraries } from 'core/api/itineraries';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';

export const itineraries = question(getItineraries);

/** The centrally designed tours that the host in use leads. */
export function useItineraries() {
  const { account } = useAccount();
  return useLoad(itineraries(account?.id ?? ''), { enabled: !!account });
}
