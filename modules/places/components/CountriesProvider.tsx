import { useEffect, type ReactNode } from 'react';
import { hub } from 'core/hub';
import type { Country } from 'core/records/country';
import { useFluxStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';

interface Countries {
  /** By name; empty until they are loaded. */
  countries: readonly Country[];
  /** The same list for `Loaded`. */
  load: Load<Country[]>;
}

const fetchCountries = () => void hub.flux.actions.locations.fetchCountries();

/** Hands the countries to its child, and has them loaded when nobody has asked for them yet. */
export function CountriesProvider({ children }: { children: (countries: Countries) => ReactNode }) {
  const entry = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getCountries());
  useEffect(() => {
    if (hub.flux.store('LocationsStore').getCountries().data.length > 0) return;
    // Not while other views are being drawn.
    const soon = setTimeout(fetchCountries);
    return () => clearTimeout(soon);
  }, []);
  return children({ countries: entry.data, load: { ...entry, retry: fetchCountries } });
}
