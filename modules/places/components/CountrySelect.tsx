/*
 * Draws a select of countries, labelled in the reader's language and valued by country code. The
 * list comes through a hook that asks for it when nobody has yet. While the list is empty, a value
 * already chosen is the one option, so the select has something to match. After a failed load, a
 * way to retry appears beneath.
 */
import type { ComponentProps } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { useCountriesLoad } from '../use-countries';
import { useNamedCountries } from '../use-named-countries';

/** One of all countries, by its two letters. */
export function CountrySelect({ value, ...rest }: Omit<ComponentProps<typeof LabelledSelect>, 'children'> & { value: string }) {
  const load = useCountriesLoad();
  const countries = useNamedCountries(load.data);
  return (
    <>
      <LabelledSelect autoComplete="country" {...rest} value={value}>
        {countries.length === 0 && value && <option>{value}</option>}
        {countries.map(({ label, countryCode }) => (
          <option key={countryCode} value={countryCode}>
            {label}
          </option>
        ))}
      </LabelledSelect>
      {load.status === LOADING_STATUS.FAILED && <LoadFailed retry={load.retry} />}
    </>
  );
}
