/*
 * Settles the country of payment from the cheapest source that knows it: first the account,
 * currency and device, then a lookup by network address, and at last a default for the currency.
 * Undefined means that the answer is still open, so callers have to wait and not take it for
 * unknown.
 */
import { fetchLocationByIp } from 'core/api/locations';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';
import { useCurrency } from 'modules/currency/use-currency';
import { fallbackCountry, guessCountry } from './payment-country';

const locationByIp = question(fetchLocationByIp);

/** The country that the guest pays from. Nothing until the account, or where needed the network, has told. */
export function useCountryCode() {
  const { account, loading } = useAccount();
  const { currency } = useCurrency().state;
  const guess = guessCountry({
    profile: account?.countryCode,
    currency,
    deviceLanguage: navigator.language,
  });
  // Asked only when the account has loaded and left no guess, so most hints spare the request.
  // With an infinite stale time, an answer once held isn't asked for again on account of its age.
  const network = useLoad(locationByIp(), { staleTime: Infinity, enabled: !loading && !guess });
  if (loading) return undefined;
  if (guess) return guess;
  if (network.status === LOADING_STATUS.LOADING) return undefined;
  // A lookup that failed or named no country ends here too, so the wait is over in either case:
  // EUR then gives NL, any other currency US.
  return network.data?.countryCode || fallbackCountry(currency);
}
