/*
 * Finds the city the guest is in and passes it to onSelect. The returned function gives a stream
 * that, on subscription, reads permissions and closest city once, then either uses the city
 * already known or asks for permission, requests a position, waits for a GPS value and then for
 * the closest city based on one. Failures come out as a NearbyFailure, whose handle tracks the
 * event and shows the alert; the subscriber has to call it, as the stream doesn't.
 */
import {
  catchError,
  combineLatest,
  defer,
  first,
  from,
  map,
  of,
  startWith,
  switchMap,
  take,
  throwError,
  timeout,
  type Observable,
} from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { Translator, type TextKey } from 'core/i18n/translator';
import type { NearbyLocation } from 'core/records/location';
import type { PermissionState } from 'modules/device/app-services';
import { showNativeAlert } from 'modules/device/native-alert';
import { closestCity$, type ClosestCity } from './closest-cities';

/**
 * A class of its own, so that the catchError below can tell a refusal from other failures.
 */
class NoPermissionError extends Error {
  override message = 'Has no permission!';
}

/**
 * Gives a function, so that tracking and translation wait until the alert is shown.
 */
const alertOf = (action: string, title: TextKey, message: TextKey) => () => {
  Analytics.track('SearchNearby', action);
  showNativeAlert(Translator.translateText(title), Translator.translateText(message));
};
const alertNothingFound = alertOf(
  'Nothing found',
  'Search.SearchNearby.NoExperiencesFoundTitle',
  'Search.SearchNearby.NoExperiencesFoundMessage',
);
const alertNotPermitted = alertOf(
  'Not permitted',
  'Search.SearchNearby.NotPermittedTitle',
  'Search.SearchNearby.NotPermittedMessage',
);
const alertSomethingWentWrong = alertOf(
  'Something went wrong',
  'Search.SearchNearby.SomethingWentWrongTitle',
  'Search.SearchNearby.SomethingWentWrongMessage',
);

/** Why nothing was found, and how to tell the guest. */
export interface NearbyFailure {
  handle: () => void;
  failure: unknown;
}

type LocationPermission = PermissionState['location'];

const canBeAsked = ({ canRequestInUse, canRequestBackground }: LocationPermission) => canRequestInUse || canRequestBackground;

/** Asks the guest for the device's position, if there is anything left to ask. */
async function requestPermission(permission: LocationPermission) {
  if (permission.inUse) return;
  const { requestLocationBackgroundPermission, askForLocationPermissionsAfterDenial } = hub.appServices.permissionFunctions;
  // The first request is used while either permission can still be requested, the second only when
  // canReRequest is set; with neither, isGranted is false and the search fails.
  const isGranted = canBeAsked(permission)
    ? await requestLocationBackgroundPermission()
    : permission.canReRequest && (await askForLocationPermissionsAfterDenial());
  if (!isGranted) throw new NoPermissionError();
}

/**
 * 'New York' becomes 'new-york'; each whitespace character gives a hyphen of its own.
 */
const slug = (name: string) => name.toLowerCase().replace(/\s/g, '-');

/**
 * Looks for the destination that the guest is in: asks for the position, waits for it, and hands the closest city on. The
 * stream begins with `loading`, and fails with what the guest should be told.
 */
export function findNearByFactory<Result extends object>(
  onSelect: (country: string, city: string, distanceTo: number) => Result | void,
) {
  const select = ({ location, distanceTo }: NearbyLocation) => onSelect(slug(location.country), slug(location.area), distanceTo);

  const afterAsking = (permission: LocationPermission) => {
    const { location$, locationFunctions, permissionFunctions } = hub.appServices;
    const isAccurate = permission.getHighAccuracyPermission;
    return from(requestPermission(permission)).pipe(
      switchMap(() => (isAccurate ? of(true) : permissionFunctions.requestHighAccuracyLocationPermission())),
      switchMap(() => {
        // A rejection is swallowed here since the position is awaited on location$: without a GPS
        // value within ten seconds, timeout fails the stream.
        locationFunctions.getLocation().catch(() => {}); // then the wait ends by itself
        return location$.pipe(
          first(({ source }) => source === 'GPS'),
          timeout(10_000),
        );
      }),
      switchMap(() => closestCity$.pipe(first((closest) => !closest.loading && closest.source === 'GPS'))),
      map((closest: ClosestCity) => {
        // The first() above has let no loading value through, so in effect this throws when there
        // is no city.
        if (closest.loading || !closest.city) throw new Error('no cities close');
        Analytics.track('SearchNearby', 'City found', { city: closest });
        return select(closest.city);
      }),
      catchError((failure: unknown) =>
        throwError((): NearbyFailure => {
          // Everything but a refusal counts as nothing found, including the timeout and an error
          // thrown by onSelect.
          const handle = failure instanceof NoPermissionError ? alertNotPermitted : alertNothingFound;
          return { handle, failure: `Reloading closest cities failed: ${String(failure)}` };
        }),
      ),
    );
  };

  return (): Observable<{ loading: boolean } & Partial<Result>> =>
    defer(() => combineLatest([hub.appServices.permissions$, closestCity$])).pipe(
      take(1),
      switchMap(([{ location }, closest]) => {
        // Taken back since the device was located: there is nothing to ask, and the city is known.
        const isTakenBack = !canBeAsked(location) && !location.canReRequest && !location.inUse && !location.background;
        const isKnown = isTakenBack && location.getHighAccuracyPermission && !closest.loading && closest.source === 'GPS';
        // A known position without a city ends as a plain loading: false, not as a failure,
        // whereas afterAsking throws for it.
        return isKnown ? of(closest.city && select(closest.city)) : afterAsking(location);
      }),
      map((result) => ({ ...(result as Result), loading: false })),
      startWith({ loading: true } as { loading: boolean } & Partial<Result>),
      catchError((failure: NearbyFailure | Error) =>
        throwError(() => ('handle' in failure ? failure : { handle: alertSomethingWentWrong, failure })),
      ),
    );
}
