import { EMPTY, ReplaySubject, Subject, firstValueFrom, fromEvent, merge, scan, skip, switchMap, type Observable } from 'rxjs';
import type { CallerLocation } from 'core/records/location';
import { settings } from 'core/settings';
import { foregroundPoller } from 'core/streams/foreground-poller';
import type { LocationPoint, PermissionState } from './app-services';

const FOUR_HOURS = 14_400_000;
const LEVEL = { STREET: 2, CITY: 1, COUNTRY: 0 } as const;

/** On a line of its own a device stands where its address does; a phone's line may end far away. */
const lineQuality = () => {
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type === 'wifi' || connection?.type === 'ethernet' ? 'CITY' : 'COUNTRY';
};

async function locateByAddress(): Promise<LocationPoint> {
  const answer = await fetch(`${settings.productOrigin}/api/v2/location-by-ip`);
  if (answer.status !== 200) throw new Error('unable to resolve location by ip');
  const { lat, lon } = (await answer.json()) as CallerLocation;
  return { location: { latitude: lat, longitude: lon }, source: 'IP', quality: lineQuality() };
}

const locateByDevice = () =>
  new Promise<LocationPoint>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ location: { latitude, longitude }, source: 'GPS', quality: 'STREET' }),
      reject,
      { enableHighAccuracy: false, timeout: 10_000, maximumAge: 3_600_000 },
    ),
  );

/** A vaguer point never takes the place of a better one. */
export const betterPoint = (known: LocationPoint, next: LocationPoint) =>
  LEVEL[known.quality] > LEVEL[next.quality] ? known : next;

/**
 * Where the device is, as well as that is known. Nobody is asked for anything here: without a permission the network address
 * has to do.
 */
export function createWebLocation(permissions$: Observable<PermissionState>, accountId$: Observable<string | null>) {
  const points$ = new Subject<LocationPoint>();
  const location$ = new ReplaySubject<LocationPoint>(1);
  points$.pipe(scan(betterPoint)).subscribe(location$);

  async function getLocation() {
    const { inUse, gpsEnabled } = (await firstValueFrom(permissions$)).location;
    const isAllowed = inUse && gpsEnabled && 'geolocation' in navigator;
    const point = await (isAllowed ? locateByDevice().catch(locateByAddress) : locateByAddress());
    points$.next(point);
    return point;
  }

  // For people who are logged in from time to time, for everybody when a permission changes.
  const whileLoggedIn$ = accountId$.pipe(switchMap((id) => (id ? foregroundPoller(FOUR_HOURS) : EMPTY)));
  merge(whileLoggedIn$, permissions$.pipe(skip(1)), fromEvent(document, 'resume')).subscribe(() => {
    getLocation().catch((failure: unknown) => console.debug('No location', failure));
  });
  return { location$, getLocation };
}
