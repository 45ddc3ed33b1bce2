import type { ReactNode } from 'react';
import type { Country } from 'core/records/country';
import type { Load } from 'core/store/load-entry';
import { useCountriesLoad } from '../use-countries';

interface Countries {
  /** By name; empty until they are loaded. */
  countries: readonly Country[];
  /** The same list for `Loaded`. */
  load: Load<Country[]>;
}

/** Hands the countries to its child. */
export function CountriesProvider({ children }: { children: (countries: Countries) => ReactNode }) {
  const load = useCountriesLoad();
  return children({ countries: load.data, load });
}
