import type { ComponentProps } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { Country } from 'core/records/country';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { useCountriesLoad } from '../use-countries';

/** The list has its names in English; everybody else finds theirs where their own language has it. */
function useCountryOptions(countries: readonly Country[]) {
  const { language } = useTranslation();
  if (language === 'en') return countries;
  const names = new Intl.DisplayNames([language], { type: 'region' });
  return countries
    .map(({ countryCode, name }) => ({ countryCode, name: names.of(countryCode) ?? name }))
    .sort((a, b) => a.name.localeCompare(b.name, language));
}

/** One of all countries, by its two letters. */
export function CountrySelect({ value, ...rest }: Omit<ComponentProps<typeof LabelledSelect>, 'children'> & { value: string }) {
  const load = useCountriesLoad();
  const countries = useCountryOptions(load.data);
  return (
    <>
      <LabelledSelect autoComplete="country" {...rest} value={value}>
        {countries.length === 0 && value && <option>{value}</option>}
        {countries.map(({ name, countryCode }) => (
          <option key={countryCode} value={countryCode}>
            {name}
          </option>
        ))}
      </LabelledSelect>
      {load.status === LOADING_STATUS.FAILED && <LoadFailed retry={load.retry} />}
    </>
  );
}
