import { CURRENCIES } from 'core/prices/currencies';

/** What may tell where somebody pays from. */
export interface CountryHints {
  /** Of the account. */
  profile?: string;
  currency: string;
  /** The browser's language, "en-GB". */
  deviceLanguage?: string;
}

/** The region that a language tag names. Languages are spoken in many countries, and English browsers are used everywhere. */
function regionOf(tag = '') {
  const [, region] = /^[a-z]{2,3}(?:-[a-z]{4})?-([a-z]{2})\b/i.exec(tag) ?? [];
  return region?.toUpperCase() === 'US' ? undefined : region?.toUpperCase();
}

/** The country that a guest pays from as far as the device can tell. */
export const guessCountry = ({ profile, currency, deviceLanguage }: CountryHints) =>
  profile || CURRENCIES.find(({ code }) => code === currency)?.countryCode || regionOf(deviceLanguage);

/** Where nothing tells it. */
export const fallbackCountry = (currency: string) => (currency === 'EUR' ? 'NL' : 'US');
