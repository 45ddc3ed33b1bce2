import { useEffect, useState } from 'react';
import { combineLatest } from 'rxjs';
import { hub } from 'core/hub';
import { closestCities$ } from './closest-cities';
import type { LocationSuggestion } from 'modules/places/location-suggestion';

const MOST = 7;

/** The destinations around the device as far as they are known, and whether it can be asked where it is. */
export function useNearbyCities() {
  const [nearby, setNearby] = useState<{ cities: LocationSuggestion[]; canSearchNearby: boolean }>({
    cities: [],
    canSearchNearby: true,
  });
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
        setNearby({ cities, canSearchNearby: canRequestInUse || inUse || canRequestBackground || canReRequest });
      },
      error: (failure: unknown) => console.error('The places nearby could not be found', failure),
    });
    return () => subscription.unsubscribe();
  }, []);
  return nearby;
}
