/*
 * Tells the guest that nothing is paid online and books at the press of a button. A completely
 * free trip and any other shown here differ only in heading and text. Booking goes through the
 * same `setPayment` as a real payment, so `PaymentError` can report its failure here too.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { isCompletelyFree } from 'modules/booking/trip-values';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './NoPaymentBlock.module.css';
import { PaymentError } from './PaymentError';

/** In place of the ways to pay when nothing has to be paid online. */
export function NoPaymentBlock({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  // The guest picks no way to pay here, so the button passes a fixed brand along with the
  // checkout's country.
  const { actions, countryCode = '' } = useCheckout();
  const isFree = isCompletelyFree(trip);
  return (
    <div className={styles.NoPaymentBlock}>
      <h2>{t(isFree ? 'CheckoutPage.PaymentStep.NoPaymentTitle' : 'CheckoutPage.PaymentStep.NoOnlinePaymentTitle')}</h2>
      <p>{t(isFree ? 'CheckoutPage.NoPaymentText.completelyFree' : 'CheckoutPage.NoPaymentText.noPaymentRequired')}</p>
      <PaymentError trip={trip} />
      <Button
        gradient
        fullWidth
        size="L"
        data-test-id="NoPaymentBookButton"
        onClick={() => void actions.setPayment(trip, { brandCode: 'paypal', countryCode })}
      >
        {t('CheckoutPage.PaymentButton.bookNow')}
      </Button>
    </div>
  );
}
