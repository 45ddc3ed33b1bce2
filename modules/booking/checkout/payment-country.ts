import { CURRENCIES } from 'core/prices/currencies';

/** What may tell where somebody pays from. */
export interface CountryHints {
  /** Of the account. */
  profile?: string;
  currency: string;
  /** The browser's language, "en-GB". */
  deviceLanguage?: string;
  interfaceLanguage: string;
}

const ofLanguage = (tag = '') => (tag === 'en' ? 'US' : (tag.split('-')[1] ?? tag).toUpperCase());
/** English browsers and texts are used everywhere, so they tell nothing. */
const unlessEnglish = (country: string) => (country === 'US' ? '' : country);

/** The country that a guest pays from as far as the device can tell. */
export const guessCountry = ({ profile, currency, deviceLanguage, interfaceLanguage }: CountryHints) =>
  profile ||
  CURRENCIES.find(({ code }) => code === currency)?.countryCode ||
  unlessEnglish(ofLanguage(deviceLanguage)) ||
  unlessEnglish(ofLanguage(interfaceLanguage)) ||
  undefined;

/** Where nothing tells it. */
export const fallbackCountry = (currency: string) => (currency === 'EUR' ? 'NL' : 'US');
