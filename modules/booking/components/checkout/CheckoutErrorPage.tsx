import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { getRetry } from 'modules/booking/checkout/retry-target';
import { isPayable } from 'modules/booking/trip-progress';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Head } from 'modules/page/components/Head';
import { useHeadingId } from 'modules/page/components/PageBody';
import { withProductName } from 'modules/page/product-title';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './CheckoutErrorPage.module.css';
import { CheckoutLayout } from './CheckoutLayout';

/** Texts of an address are shown as texts, and not at any length. */
const LONGEST_MESSAGE = 200;

interface Props {
  tripId: string;
  trip?: Trip;
  /** What the payment provider says, from the address. */
  message?: string | null;
}

/** Tells why there is no booking, whether anything was paid, and what can be done. */
export function CheckoutErrorPage({ tripId, trip, message }: Props) {
  const { t } = useTranslation();
  const headingId = useHeadingId();
  const canPay = !!trip && isPayable(trip);
  const { to, text } = getRetry(tripId, trip, canPay ? message : undefined);
  const retry = () => browserHistory.replace(to);
  return (
    <CheckoutLayout trip={trip} onBack={retry}>
      <Head>
        <title>{withProductName(t('ErrorPages.ErrorPageWithBackButton.title'))}</title>
      </Head>
      <div className={styles.CheckoutErrorPage}>
        <WarningIcon width={40} height={40} className={styles.Icon} />
        <h1 id={headingId}>{t('ErrorPages.ErrorPageWithBackButton.title')}</h1>
        {canPay && message && (
          <>
            <p>
              {t('CheckoutPage.PaymentCancelledModal.paymentWasIncomplete')}{' '}
              <strong data-test-id="PaymentMessage">{message.slice(0, LONGEST_MESSAGE)}</strong>
            </p>
            <p>{t('CheckoutPage.PaymentCancelledModal.selectPaymentToCompleteBooking')}</p>
          </>
        )}
        {trip && !canPay && (
          <p>
            {t(
              trip.status === 'TIMEDOUT'
                ? 'ErrorPages.ErrorPageWithBackButton.timedOut'
                : 'ErrorPages.ErrorPageWithBackButton.notPayable',
            )}
          </p>
        )}
        <Button gradient onClick={retry}>
          {t(text)}
        </Button>
        <p className={styles.Status}>
          {withColon(t('ErrorPages.ErrorPageWithBackButton.error'))}{' '}
          {trip
            ? `${withColon(t('ErrorPages.ErrorPageWithBackButton.tripStatus'))} ${trip.status}`
            : t('ErrorPages.ErrorPageWithBackButton.tripNotFound')}
        </p>
      </div>
    </CheckoutLayout>
  );
}
