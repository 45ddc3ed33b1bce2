import { useTranslation } from 'core/i18n/use-translation';
import type { Country } from 'core/records/country';

/** Countries by the names that the reader's language has for them. What is saved is the English name, or the two letters. */
export function useNamedCountries(countries: readonly Country[]) {
  const { language } = useTranslation();
  if (language === 'en') return countries.map((country) => ({ ...country, label: country.name }));
  const names = new Intl.DisplayNames([language], { type: 'region' });
  return countries
    .map((country) => ({ ...country, label: names.of(country.countryCode) ?? country.name }))
    .sort((a, b) => a.label.localeCompare(b.label, language));
}
