import { defer, distinctUntilChanged, map, shareReplay, startWith, switchMap, type Observable } from 'rxjs';
import deepEqual from 'fast-deep-equal';
import { getClosestCities } from 'core/api/locations';
import { hub } from 'core/hub';
import type { NearbyLocation } from 'core/records/location';
import type { LocationPoint } from 'modules/device/app-services';

const EARTH_RADIUS = 6371;
const FAR = 5;

/** Kilometres along the surface. */
export function distanceBetween(one: LocationPoint['location'], other: LocationPoint['location']) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (a: number, b: number) => Math.sin(radians(a - b) / 2) ** 2;
  const chord =
    half(one.latitude, other.latitude) +
    Math.cos(radians(one.latitude)) * Math.cos(radians(other.latitude)) * half(one.longitude, other.longitude);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord));
}

const isAboutTheSame = (one: LocationPoint, other: LocationPoint) =>
  one.quality === other.quality && distanceBetween(one.location, other.location) < FAR;

interface Found extends Pick<LocationPoint, 'source' | 'quality'> {
  loading: false;
  fromCache: false;
  /** Closest first. */
  cities: NearbyLocation[];
}
type ClosestCities = Found | { loading: true; fromCache: false; cities?: undefined };

async function findCities({ location, source, quality }: LocationPoint): Promise<Found> {
  const { latitude, longitude } = location;
  const found = await getClosestCities(latitude && longitude ? location : undefined);
  // A part of a city is no destination of its own.
  const cities = found.filter(({ location: { area, city } }) => area === city);
  return { loading: false, fromCache: false, source, quality, cities };
}

/** The destinations around the device. From the first listener on it follows the device, and asks when that has moved. */
export const closestCities$: Observable<ClosestCities> = defer(() => hub.appServices.location$).pipe(
  distinctUntilChanged(isAboutTheSame),
  switchMap(findCities),
  startWith({ loading: true, fromCache: false } as const),
  distinctUntilChanged<ClosestCities>(deepEqual),
  shareReplay(1),
);

export type ClosestCity =
  | { loading: true; fromCache: false }
  | (Pick<Found, 'loading' | 'fromCache' | 'source' | 'quality'> & { city?: NearbyLocation });

/** The destination that the guest is in, or closest to. */
export const closestCity$: Observable<ClosestCity> = closestCities$.pipe(
  map((state) => {
    if (state.loading) return state;
    const { cities, ...rest } = state;
    return { ...rest, city: cities[0] };
  }),
);
