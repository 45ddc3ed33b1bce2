import { useEffect, useReducer, useState, type ReactNode } from 'react';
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

  return <CheckoutContext value={{ ...state, actions }}>{children}</CheckoutContext>;
}
