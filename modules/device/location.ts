import { EMPTY, ReplaySubject, Subject, firstValueFrom, fromEvent, merge, mergeMap, scan, skip, type Observable } from 'rxjs';
import type { CallerLocation } from 'core/records/location';
import { settings } from 'core/settings';
import { foregroundPoller } from 'core/streams/foreground-poller';
import type { WakeUp } from 'platform/native/wake-ups';
import type { LocationPoint, PermissionState } from './app-services';
import { whileLoggedIn } from './while-logged-in';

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

export const toPoint = ({ coords: { latitude, longitude } }: { coords: LocationPoint['location'] }): LocationPoint => ({
  location: { latitude, longitude },
  source: 'GPS',
  quality: 'STREET',
});

const locateByDevice = () =>
  new Promise<LocationPoint>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition((position) => resolve(toPoint(position)), reject, {
      enableHighAccuracy: false,
      timeout: 10_000,
      maximumAge: 3_600_000,
    }),
  );

/** A vaguer point never takes the place of a better one. */
const betterPoint = (known: LocationPoint, next: LocationPoint) => (LEVEL[known.quality] > LEVEL[next.quality] ? known : next);

/** A phone that can be found while the app isn't on screen. */
export interface LocationInBackground {
  points$: Observable<LocationPoint>;
  locate(): Promise<LocationPoint>;
}

/** The best way that is allowed. Without a permission the network address has to do. */
function chooseWay({ background, inUse, gpsEnabled }: PermissionState['location'], inBackground?: LocationInBackground) {
  if (!gpsEnabled) return locateByAddress;
  if (background && inBackground) return inBackground.locate;
  return inUse && 'geolocation' in navigator ? locateByDevice : locateByAddress;
}

interface Device {
  permissions$: Observable<PermissionState>;
  accountId$: Observable<string | null>;
  /** Phones wake the app, and can be found then. */
  wakeUps$?: Observable<WakeUp>;
  inBackground?: LocationInBackground;
}

/** Where the device is, as well as that is known. Nobody is asked for anything here. */
export function trackLocation({ permissions$, accountId$, wakeUps$ = EMPTY, inBackground }: Device) {
  const points$ = new Subject<LocationPoint>();
  const location$ = new ReplaySubject<LocationPoint>(1);
  points$.pipe(scan(betterPoint)).subscribe(location$);
  inBackground?.points$.subscribe((point) => points$.next(point));

  async function getLocation() {
    const { location } = await firstValueFrom(permissions$);
    const point = await chooseWay(location, inBackground)().catch(locateByAddress);
    points$.next(point);
    return point;
  }

  const whenWoken$ = wakeUps$.pipe(mergeMap(({ finish }) => getLocation().finally(finish)));
  whileLoggedIn(accountId$, 'Location in the background', whenWoken$);
  whileLoggedIn(accountId$, 'Location in the foreground', foregroundPoller(FOUR_HOURS).pipe(mergeMap(getLocation)));
  merge(permissions$.pipe(skip(1)), fromEvent(document, 'resume')).subscribe(() => {
    getLocation().catch((failure: unknown) => console.debug('No location', failure));
  });
  return { location$, getLocation };
}
