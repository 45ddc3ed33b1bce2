/*
 * Explains a checkout that ended without a booking and offers one way on. The reason comes from
 * the `message` prop or from a refused payment in the checkout, while the trip decides which
 * explanation goes with it. `getRetry` delivers the button's text together with its target, so the
 * two belong together. A trip that can't be paid any more is explained by `Ended`, and without a
 * trip the page says that it wasn't found.
 */
import type { TripStatus } from 'core/constants/trip-status';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { getRetry } from 'modules/booking/checkout/retry-target';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { isPayable } from 'modules/booking/trip-progress';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Title } from 'modules/page/components/Title';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './CheckoutErrorPage.module.css';
import { CheckoutLayout } from './CheckoutLayout';

/** Such a trip ended before anything was charged for it. */
const UNPAID: readonly TripStatus[] = ['EXPIRED', 'DELETED', 'REJECTED'];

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
  const { payment } = useCheckout();
  // A missing trip counts as not payable, so wherever `canPay` is true there is a trip as well.
  const canPay = !!trip && isPayable(trip);
  // The message from the props goes first. The checkout's own error is used only when that message
  // is null or undefined, and only if the payment was refused.
  const reason = message ?? (payment.isRefused ? payment.error : undefined);
  // The message is handed on only while the trip can be paid. For an ended or missing trip
  // `getRetry` gets undefined, although the page still shows the reason.
  const { to, text } = getRetry(tripId, trip, canPay ? message : undefined);
  // Serves the button and the layout's way back alike, so both lead to the same place.
  const retry = () => browserHistory.replace(to);
  return (
    <CheckoutLayout trip={trip} onBack={retry}>
      <Title>{t('ErrorPages.ErrorPageWithBackButton.title')}</Title>
      <div className={styles.CheckoutErrorPage}>
        <WarningIcon width={40} height={40} className={styles.Icon} />
        <h1 id={headingId}>{t('ErrorPages.ErrorPageWithBackButton.title')}</h1>
        {reason && (
          <p>
            {t('CheckoutPage.PaymentCancelledModal.paymentWasIncomplete')}{' '}
            <strong data-test-id="PaymentMessage">{reason.slice(0, LONGEST_MESSAGE)}</strong>
          </p>
        )}
        {canPay && reason && <p>{t('CheckoutPage.PaymentCancelledModal.selectPaymentToCompleteBooking')}</p>}
        {trip ? !canPay && <Ended trip={trip} /> : <p>{t('ReviewPage.Header.notInAccount')}.</p>}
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

/**
 * Shown only for a trip that `isPayable` turns down. TIMEDOUT leaves early with a text of its own.
 * DELETED gets all three sentences: withdrawn, not payable, not charged. EXPIRED and REJECTED get
 * the last two, and another status gets only the middle one, so that nothing is said about money
 * where `UNPAID` doesn't vouch for it.
 */
function Ended({ trip: { status } }: { trip: Trip }) {
  const { t } = useTranslation();
  if (status === 'TIMEDOUT') return <p>{t('ErrorPages.ErrorPageWithBackButton.timedOut')}</p>;
  return (
    <p>
      {status === 'DELETED' && `${t('Common.BookingStatuses.offerWithdrawn')}. `}
      {t('ErrorPages.ErrorPageWithBackButton.notPayable')}{' '}
      {UNPAID.includes(status) && t('ErrorPages.ErrorPageWithBackButton.notCharged')}
    </p>
  );
}
