import { useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Country } from 'core/records/country';
import { useFluxStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';

const fetchCountries = () => void hub.flux.actions.locations.fetchCountries();
/** Another view may have asked meanwhile. */
const askOnce = () => {
  if (hub.flux.store('LocationsStore').getCountries().status <= LOADING_STATUS.INITIAL) fetchCountries();
};

/** The countries for `Loaded`. They are asked for when nobody has done so yet. */
export function useCountriesLoad(): Load<Country[]> {
  const entry = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getCountries());
  useEffect(() => {
    const soon = setTimeout(askOnce); // not while other views are being drawn
    return () => clearTimeout(soon);
  }, []);
  return { ...entry, retry: fetchCountries };
}

/** The countries by name; none until they are loaded. */
export const useCountries = () => useCountriesLoad().data;
