import { useEffect } from 'react';
import { hub } from 'core/hub';
import type { Country } from 'core/records/country';
import { useFluxStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';

const fetchCountries = () => void hub.flux.actions.locations.fetchCountries();

/** The countries for `Loaded`. They are asked for when nobody has done so yet. */
export function useCountriesLoad(): Load<Country[]> {
  const entry = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getCountries());
  useEffect(() => {
    if (hub.flux.store('LocationsStore').getCountries().data.length > 0) return;
    // Not while other views are being drawn.
    const soon = setTimeout(fetchCountries);
    return () => clearTimeout(soon);
  }, []);
  return { ...entry, retry: fetchCountries };
}

/** The countries by name; none until they are loaded. */
export const useCountries = () => useCountriesLoad().data;
