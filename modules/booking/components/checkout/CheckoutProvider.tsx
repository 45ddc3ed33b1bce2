import { useEffect, useReducer, useRef, useState, type ReactNode } from 'react';
import { peopleApi } from 'core/api/people';
import { useAccount } from 'modules/auth/use-account';
import { useCountries } from 'modules/places/use-countries';
import { checkoutActions } from 'modules/booking/checkout/checkout-actions';
import { checkoutReducer, START } from 'modules/booking/checkout/checkout-reducer';
import { CheckoutContext } from 'modules/booking/checkout/use-checkout';
import { useCountryCode } from 'modules/booking/checkout/use-country-code';

/** Holds the checkout of one trip: the trip itself, the ways to pay for it, and a payment that is under way. */
export function CheckoutProvider({ tripId, children }: { tripId: string; children: ReactNode }) {
  const [state, dispatch] = useReducer(checkoutReducer, START);
  const [actions] = useState(() => checkoutActions(dispatch));
  const countryCode = useCountryCode();
  const isUnknown = !state.countryCode;

  useEffect(() => {
    if (countryCode && isUnknown) void actions.fetchPaymentMethods(tripId, countryCode);
  }, [actions, countryCode, isUnknown, tripId]);
  useCountryInProfile(countryCode);

  return <CheckoutContext value={{ ...state, actions }}>{children}</CheckoutContext>;
}

/** Keeps the country in the account that has none yet. Whether that works is of no concern to the checkout. */
function useCountryInProfile(countryCode?: string) {
  const { account } = useAccount();
  const name = useCountries().find((country) => country.countryCode.toUpperCase() === countryCode?.toUpperCase())?.name;
  const isWritten = useRef(false);
  useEffect(() => {
    if (!account || !name || account.countryCode === countryCode || isWritten.current) return;
    isWritten.current = true;
    peopleApi.updateCountry(account.id, name).catch(() => {});
  }, [account, countryCode, name]);
}
