/*
 * Lists the ways to pay and opens or starts the one that is pressed. Two things can name the
 * chosen one: `method` from the address, for a way that opens a form or a list of banks, and
 * `pressed`, for one whose payment starts at once. `choose` sets one and clears the other, and the
 * address wins where both are there. The checkout's payment decides how long `pressed` counts and
 * whether a second press is a new try.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import type { PaymentMethod } from 'core/records/payment';
import type { Trip } from 'core/records/trip';
import { hasFailed, isUnderWay } from 'modules/booking/checkout/checkout-reducer';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { Loaded } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { BankChoice } from './BankChoice';
import { PaymentCountry } from './PaymentCountry';
import { PaymentError } from './PaymentError';
import { PaymentMethodItem } from './PaymentMethodItem';
import styles from './PaymentMethods.module.css';

/** It brings the encryption along, which no other way to pay needs. */
const loadCardForm = () => importWithRetry(() => import('./CardForm'));
/**
 * Uses the same loader as the effect below, so the dots are seen only if the guest opens the card
 * before it has arrived.
 */
const CardForm = lazy(loadCardForm);

/**
 * Ignores case, as `choose` writes the brand into the address in small letters. Without a name
 * nothing matches.
 */
const isNamed = (name?: string) => (method: PaymentMethod) => method.brandCode.toLowerCase() === name?.toLowerCase();

/** The ways to pay from a country. The chosen one opens in its place in the list, or leads to its provider at once. */
export function PaymentMethods({ trip, method }: { trip: Trip; method?: string }) {
  const { actions, countryCode = '', payment, paymentMethods } = useCheckout();
  const canRetry = hasFailed(payment);
  /** One that has nothing to open, so that the address doesn't name it. It is chosen for as long as its payment stands. */
  const [pressed, setPressed] = useState<string>();
  // A pressed 'paypal' stays marked while its payment is under way or has failed. After a reset it
  // no longer counts, even though `pressed` still holds it.
  const chosen = method ?? (isUnderWay(payment) || canRetry ? pressed : undefined);
  const isCard = method === 'creditcard';
  // Before it is needed: the line may be gone by then.
  useEffect(() => void loadCardForm(), []);

  // A way with banks, or the card, only opens here: the last payment is reset, so that its error
  // doesn't linger, and the address names the way. Any other starts its payment at once.
  function choose({ brandCode, issuers }: PaymentMethod) {
    Analytics.track('Checkout page', 'Payment provider', brandCode);
    if (issuers?.length || brandCode === 'creditcard') {
      setPressed(undefined);
      actions.resetPayment();
      browserHistory.replace(`/booking/${trip.id}/payment/${encodeURIComponent(brandCode.toLowerCase())}/`);
      return;
    }
    setPressed(brandCode);
    // The address goes before `pressed`. If it still named 'ideal', that would stay marked while
    // another way is being paid.
    if (method) browserHistory.replace(`/booking/${trip.id}/payment/`);
    void actions.setPayment(trip, { brandCode, countryCode });
  }

  const contentOf = ({ brandCode, issuers }: PaymentMethod) => {
    if (brandCode === 'creditcard') {
      return (
        <Suspense fallback={<LoadingDots className={styles.CardLoading} />}>
          <CardForm trip={trip} />
        </Suspense>
      );
    }
    // The `!!` matters: a bare length of 0 would be rendered by React as the text "0".
    return (
      !!issuers?.length && (
        <BankChoice
          banks={issuers}
          onChoose={(issuerId) => void actions.setPayment(trip, { brandCode, issuerId, countryCode })}
        />
      )
    );
  };

  return (
    <>
      <PaymentCountry tripId={trip.id} />
      {!isCard && <PaymentError trip={trip} />}
      <Loaded
        from={paymentMethods}
        retry={() => void actions.fetchPaymentMethods(trip.id, countryCode)}
        skeleton={<LoadingDots className={styles.ListLoading} />}
        empty={null}
      >
        {(methods) => (
          <ul className={styles.PaymentMethods} aria-busy={paymentMethods.status === LOADING_STATUS.LOADING}>
            {methods.map((one) => {
              // Being chosen isn't enough to show content. The address has to name it too, so one
              // that was merely pressed opens nothing.
              const isChosen = isNamed(chosen)(one);
              return (
                <PaymentMethodItem
                  key={one.brandCode}
                  method={one}
                  isChosen={isChosen}
                  onChoose={() => {
                    // A press on the chosen one is ignored, so that a payment under way isn't
                    // started again. After a failure the same press is the new try.
                    if (!isChosen || canRetry) choose(one);
                  }}
                >
                  {isChosen && isNamed(method)(one) && contentOf(one)}
                </PaymentMethodItem>
              );
            })}
          </ul>
        )}
      </Loaded>
    </>
  );
}
