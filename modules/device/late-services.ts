/*
 * Offers the complete services before the device's own exist, by fetching them at each use and
 * passing the call or subscription on. Since getServices runs every time, it has to return one
 * shared promise if there is to be one device. The keyboard alone needs no waiting.
 */
import { defer, switchMap, type Observable } from 'rxjs';
import { keyboard } from 'platform/native/keyboard';
import type { AppServicesApi, DeviceServices } from './app-services';

type Question = Exclude<keyof AppServicesApi['permissionFunctions'], 'startPush'>;

/** The device's services as everybody has them from the first moment on: whoever asks early waits for them. */
export function lateServices(getServices: () => Promise<DeviceServices>): AppServicesApi {
  // Without defer the services would be fetched as soon as this object is built, not when somebody
  // subscribes.
  const stream = <Value>(choose: (services: DeviceServices) => Observable<Value>) => defer(getServices).pipe(switchMap(choose));
  const ask = (name: Question) => async () => (await getServices()).permissionFunctions[name]();
  return {
    permissions$: stream(({ permissions$ }) => permissions$),
    pushEvents$: stream(({ pushEvents$ }) => pushEvents$),
    location$: stream(({ location$ }) => location$),
    locationFunctions: { getLocation: async () => (await getServices()).locationFunctions.getLocation() },
    permissionFunctions: {
      // Unlike the questions below, this returns nothing, so a caller can't learn from it when or
      // whether push has started.
      startPush: () => void getServices().then(({ permissionFunctions }) => permissionFunctions.startPush()),
      requestLocationInUsePermission: ask('requestLocationInUsePermission'),
      requestLocationBackgroundPermission: ask('requestLocationBackgroundPermission'),
      requestHighAccuracyLocationPermission: ask('requestHighAccuracyLocationPermission'),
      askForLocationPermissionsAfterDenial: ask('askForLocationPermissionsAfterDenial'),
    },
    keyboard,
  };
}
