import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import styles from './PaymentCountry.module.css';

/** From where the guest pays: it decides which ways there are. */
export function PaymentCountry({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  const { actions, countryCode = '' } = useCheckout();
  const choose = (code: string) => {
    void actions.fetchPaymentMethods(tripId, code);
    Analytics.track('Checkout page', 'Select country', code);
  };
  return (
    <CountrySelect
      className={styles.PaymentCountry}
      labelName={t('CheckoutPage.PaymentOptions.showMethodsFor')}
      value={countryCode.toUpperCase()}
      onChange={({ currentTarget }) => choose(currentTarget.value)}
    />
  );
}
