import { useEffect, type ReactNode } from 'react';
import { CheckoutContext, useNewCheckout } from 'modules/booking/checkout/use-checkout';
import { useCountryCode } from 'modules/booking/checkout/use-country-code';

/** Holds the checkout of one trip: the trip itself, the ways to pay for it, and a payment that is under way. */
export function CheckoutProvider({ tripId, children }: { tripId: string; children: ReactNode }) {
  const checkout = useNewCheckout();
  const { actions } = checkout;
  const countryCode = useCountryCode();
  const isUnknown = !checkout.countryCode;

  useEffect(() => {
    if (countryCode && isUnknown) void actions.fetchPaymentMethods(tripId, countryCode);
  }, [actions, countryCode, isUnknown, tripId]);

  return <CheckoutContext value={checkout}>{children}</CheckoutContext>;
}
