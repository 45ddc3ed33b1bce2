/*
 * Puts the payment step together: the trip and its price on a phone, then the ways to pay or, if
 * nothing is due online, the block that books without them. The trip and `method` are handed down
 * as props, while the payment and its methods come from the checkout that the components share.
 * `needsOnlinePayment` decides which of the two blocks is shown.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { isUnderWay } from 'modules/booking/checkout/checkout-reducer';
import { beginningOfTrip } from 'modules/booking/checkout/retry-target';
import { needsOnlinePayment } from 'modules/booking/trip-values';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { LeafIcon } from 'modules/icons/components/LeafIcon';
import { LockIcon } from 'modules/icons/components/LockIcon';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { useHeadingId } from 'modules/page/components/PageBody';
import { CheckoutLayout } from './CheckoutLayout';
import { MobileBookingSummary } from './MobileBookingSummary';
import { NoPaymentBlock } from './NoPaymentBlock';
import styles from './PaymentPage.module.css';
import { PaymentMethods } from './PaymentMethods';
import { PricingDetails } from './PricingDetails';

/** Each visit counts twice: once for the page, once for its options. */
const reportView = () => Analytics.track('Checkout page', 'View', 'Payment form');

/** What is paid, and how. `method` is the way to pay that the address names. */
export function PaymentPage({ trip, method }: { trip: Trip; method?: string }) {
  const isMobile = useIsMobile();
  const { payment } = useCheckout();
  // Runs once for each mount; another trip or `method` on a page that stays mounted isn't counted.
  useEffect(reportView, []);
  // While a payment is under way the layout covers the window but keeps its children. That
  // preserves what was pressed in `PaymentMethods`, so that it is still marked if the payment
  // fails. The summary and the prices are added only on mobile, as the layout's side column has
  // the trip and its price otherwise.
  return (
    <CheckoutLayout trip={trip} isLoading={isUnderWay(payment)} onBack={() => browserHistory.goBack(beginningOfTrip(trip))}>
      {isMobile && (
        <>
          <MobileBookingSummary trip={trip} />
          <PricingDetails trip={trip} />
        </>
      )}
      <PaymentOptions trip={trip} method={method} />
      <CarbonNeutral />
      <PushDown />
    </CheckoutLayout>
  );
}

function PaymentOptions({ trip, method }: { trip: Trip; method?: string }) {
  const { t } = useTranslation();
  const headingId = useHeadingId();
  const isMobile = useIsMobile();
  const { paymentMethods } = useCheckout();
  // React runs the effects of children first, so this report goes out before that of the page.
  useEffect(reportView, []);
  // The line on how to pay needs at least one method, so it isn't shown above a list that is empty
  // or still to come. It is for wide windows only, the note on security for mobile ones only.
  return (
    <section className={styles.PaymentOptions}>
      <h1 id={headingId}>{t('CheckoutPage.CheckoutTitle.selectPayment')}</h1>
      {isMobile && (
        <p className={styles.Secure}>
          <LockIcon width={16} height={19} fill="currentColor" />
          {t('CheckoutPage.PaymentStep.secureMessage')}
        </p>
      )}
      {needsOnlinePayment(trip) ? (
        <>
          {!isMobile && !!paymentMethods.data?.length && (
            <p className={styles.HowToPay}>{t('CheckoutPage.CheckoutTitle.howToPay')}</p>
          )}
          <PaymentMethods trip={trip} method={method} />
        </>
      ) : (
        <NoPaymentBlock trip={trip} />
      )}
    </section>
  );
}

/**
 * Depends on nothing but the language, so it stands below both kinds of payment block.
 */
function CarbonNeutral() {
  const { t } = useTranslation();
  return (
    <p className={styles.CarbonNeutral}>
      <LeafIcon width={22} height={22} />
      <span>
        <strong>{t('CheckoutPage.CarbonNeutral.title')}</strong> {t('CheckoutPage.CarbonNeutral.text')}
      </span>
    </p>
  );
}
