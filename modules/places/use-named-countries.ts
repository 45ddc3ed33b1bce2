import { useTranslation } from 'core/i18n/use-translation';
import type { Country } from 'core/records/country';

/** Countries by the names that the reader's language has for them. What is saved is the English name, or the two letters. */
export function useNamedCountries(countries: readonly Country[]) {
  const { language } = useTranslation();
  if (language === 'en') return countries.map((country) => ({ ...country, label: country.name }));
  const names = new Intl.DisplayNames([language], { type: 'region' });
  const nameOf = (code: string) => (/^[a-z]{2}$/i.test(code) ? names.of(code) : undefined); // it throws at anything else
  return countries
    .map((country) => ({ ...country, label: nameOf(country.countryCode) ?? country.name }))
    .sort((a, b) => a.label.localeCompare(b.label, language));
}
