import { useEffect } from 'react';
import { watchReturns } from 'core/browser/watch-returns';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useFluxStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';
import type { KnownLocation } from './locations-store';

const retry = () => void hub.flux.actions.locations.fetchApprovedLocations();

/**
 * All places that can be searched for. They are fetched when the program starts; when that failed, each view that needs them
 * asks again, and so does a device that is back on line. No address of a search can be read while they aren't LOADED.
 */
export function useApprovedLocations(): Load<KnownLocation[]> {
  const entry = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getApprovedLocations());
  useEffect(() => {
    const askAgain = () => {
      if (hub.flux.store('LocationsStore').getApprovedLocations().status === LOADING_STATUS.FAILED) retry();
    };
    const soon = setTimeout(askAgain); // not while other views are being drawn
    const unwatch = watchReturns(askAgain);
    return () => {
      clearTimeout(soon);
      unwatch();
    };
  }, []);
  return { ...entry, retry };
}
