import type { ComponentProps } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { useCountries } from '../use-countries';

/** The list has its names in English; everybody else finds theirs where their own language has it. */
function useCountryOptions() {
  const { language } = useTranslation();
  const countries = useCountries();
  if (language === 'en') return countries;
  const names = new Intl.DisplayNames([language], { type: 'region' });
  return countries
    .map(({ countryCode, name }) => ({ countryCode, name: names.of(countryCode) ?? name }))
    .sort((a, b) => a.name.localeCompare(b.name, language));
}

/** One of all countries, by its two letters. */
export function CountrySelect({ value, ...rest }: Omit<ComponentProps<typeof LabelledSelect>, 'children'> & { value: string }) {
  const countries = useCountryOptions();
  return (
    <LabelledSelect autoComplete="country" {...rest} value={value}>
      {countries.length === 0 && value && <option>{value}</option>}
      {countries.map(({ name, countryCode }) => (
        <option key={countryCode} value={countryCode}>
          {name}
        </option>
      ))}
    </LabelledSelect>
  );
}
