import { useEffect, type ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Country } from 'core/records/country';
import { useFluxStore } from 'core/store/bindings';

interface Countries {
  /** By name; empty until they are loaded. */
  countries: readonly Country[];
  failed: boolean;
  reload(): void;
}

const fetchCountries = () => void hub.flux.actions.locations.fetchCountries();

/** Hands the countries to its child, and has them loaded when nobody has asked for them yet. */
export function CountriesProvider({ children }: { children: (countries: Countries) => ReactNode }) {
  const { data, status } = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getCountries());
  useEffect(() => {
    if (hub.flux.store('LocationsStore').getCountries().data.length > 0) return;
    // Not while other views are being drawn.
    const soon = setTimeout(fetchCountries);
    return () => clearTimeout(soon);
  }, []);
  return children({ countries: data, failed: status === LOADING_STATUS.FAILED, reload: fetchCountries });
}
