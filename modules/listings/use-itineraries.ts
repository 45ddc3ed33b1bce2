import { getItineraries } from 'core/api/itineraries';
import { questionOf } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';

const keyOf = (accountId: string | undefined) => ['itinerariesData', accountId];

/** The centrally designed tours that the host in use leads. */
export function useItineraries() {
  const { account } = useAccount();
  return useLoad(keyOf(account?.id), () => getItineraries(account!.id), { enabled: !!account });
}

/** After the host has joined one: whoever shows them next waits for the new list. */
export const forgetItineraries = (accountId: string) => questionOf(keyOf(accountId)).forget();
