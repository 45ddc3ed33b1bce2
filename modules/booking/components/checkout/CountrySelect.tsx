/*
 * Lets the guest pick a country and fetches the ways to pay for it. The choice isn't stored here:
 * the select shows the checkout's `countryCode`, so it moves on only when the checkout does.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { useCountries } from 'modules/places/use-countries';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import styles from './CountrySelect.module.css';

/** The list has its names in English; everybody else finds theirs where their own language has it. */
function useCountryOptions() {
  const { language } = useTranslation();
  const countries = useCountries();
  if (language === 'en') return countries;
  // A region without a translated name keeps its English one. Sorting has to follow the
  // translation: in German, Austria becomes 'Österreich' and moves from A to O. As `map` has made
  // a new array, `sort` leaves the shared list in its order.
  const names = new Intl.DisplayNames([language], { type: 'region' });
  return countries
    .map(({ countryCode, name }) => ({ countryCode, name: names.of(countryCode) ?? name }))
    .sort((a, b) => a.name.localeCompare(b.name, language));
}

/** From where the guest pays: it decides which ways there are. */
export function CountrySelect({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  const { actions, countryCode = '' } = useCheckout();
  const countries = useCountryOptions();
  // In capitals, 'de' becomes 'DE'. Until the countries are there, this code is the only option,
  // so that the select has one that fits its value.
  const current = countryCode.toUpperCase();
  const choose = (code: string) => {
    void actions.fetchPaymentMethods(tripId, code);
    Analytics.track('Checkout page', 'Select country', code);
  };
  return (
    <LabelledSelect
      className={styles.CountrySelect}
      labelName={t('CheckoutPage.PaymentOptions.showMethodsFor')}
      value={current}
      autoComplete="country"
      onChange={({ currentTarget }) => choose(currentTarget.value)}
    >
      {countries.length === 0 && <option>{current}</option>}
      {countries.map(({ name, countryCode: code }) => (
        <option key={code} value={code}>
          {name}
        </option>
      ))}
    </LabelledSelect>
  );
}
