import { Analytics } from 'core/analytics/analytics';
import { peopleApi } from 'core/api/people';
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import { useCountries } from 'modules/places/use-countries';
import styles from './PaymentCountry.module.css';

/** From where the guest pays: it decides which ways there are. */
export function PaymentCountry({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  const { actions, countryCode = '' } = useCheckout();
  const { account } = useAccount();
  const countries = useCountries();
  const choose = (code: string) => {
    const name = countries.find((country) => country.countryCode === code)?.name;
    // An account without a country takes this one. Whether that works is of no concern to the checkout.
    if (account && !account.countryCode && name) peopleApi.updateCountry(account.id, name).catch(() => {});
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
