import type { Country } from 'core/records/country';

function regionOf(language: string) {
  try {
    return new Intl.Locale(language).maximize().region;
  } catch {
    return undefined; // some browsers name a language that is none
  }
}

/** The country that a visitor's browser comes from, for the calling code that a phone number begins with. */
export function browserCountry(countries: readonly Country[], language = navigator.language) {
  const find = (code?: string) => countries.find(({ countryCode, callingCode }) => callingCode && countryCode === code);
  return find(regionOf(language)) ?? find('US');
}
