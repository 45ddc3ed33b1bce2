import { useEffect, useState } from 'react';
import { combineLatest } from 'rxjs';
import { hub } from 'core/hub';
import { closestCities$ } from './closest-cities';
import type { LocationSuggestion } from 'modules/places/location-suggestion';

const MOST = 7;

interface Nearby {
  cities: LocationSuggestion[];
  /** False until they have been found. */
  areKnown: boolean;
  /** Whether the device can be asked where it is. */
  canSearchNearby: boolean;
}

/** The destinations around the device. */
export function useNearbyCities() {
  const [nearby, setNearby] = useState<Nearby>({ cities: [], areKnown: false, canSearchNearby: true });
  useEffect(() => {
    const subscription = combineLatest([hub.appServices.permissions$, closestCities$]).subscribe({
      next([{ location }, found]) {
        const cities = (found.cities ?? []).slice(0, MOST).map(({ location: { city, country }, distanceTo }) => ({
          city: city.toLowerCase(),
          country: country.toLowerCase(),
          // Where a network address is at home says little about kilometres.
          distanceTo: !found.loading && found.source === 'GPS' ? distanceTo : undefined,
        }));
        const { canRequestInUse, inUse, canRequestBackground, canReRequest } = location;
        const canSearchNearby = canRequestInUse || inUse || canRequestBackground || canReRequest;
        setNearby({ cities, areKnown: !found.loading, canSearchNearby });
      },
      error: (failure: unknown) => console.error('The places nearby could not be found', failure),
    });
    return () => subscription.unsubscribe();
  }, []);
  return nearby;
}
