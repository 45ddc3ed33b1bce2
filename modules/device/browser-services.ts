/*
 * Hands out streams and functions that work before the browser's device code is loaded. Each
 * stream and function replaced here goes through getDevice, which imports the device module at the
 * first subscription or call. Whatever isn't replaced comes from withoutDevice.
 */
import { defer, switchMap, type Observable } from 'rxjs';
import { withoutDevice, type AppServicesApi } from './app-services';

type Permissions = AppServicesApi['permissionFunctions'];

/** What a browser offers of a device: some permissions, and where it is. Fetched once somebody wants to know. */
export function createBrowserServices(accountId$: Observable<string | null>): AppServicesApi {
  const nothing = withoutDevice();
  const create = () => import('./browser-device').then(({ createBrowserDevice }) => createBrowserDevice(accountId$));
  let device: ReturnType<typeof create> | undefined;
  // The promise is kept at once, not when the import is done, so two callers who come early share
  // one device instead of creating two.
  const getDevice = () => (device ??= create());
  // Can't be used for startPush, which therefore stays as withoutDevice has it.
  const ask = (name: Exclude<keyof Permissions, 'startPush'>) => async () => (await getDevice()).permissionFunctions[name]();
  return {
    ...nothing,
    permissions$: defer(getDevice).pipe(switchMap(({ permissions$ }) => permissions$)),
    location$: defer(getDevice).pipe(switchMap(({ location$ }) => location$)),
    locationFunctions: { getLocation: async () => (await getDevice()).getLocation() },
    permissionFunctions: {
      ...nothing.permissionFunctions,
      requestLocationInUsePermission: ask('requestLocationInUsePermission'),
      requestLocationBackgroundPermission: ask('requestLocationBackgroundPermission'),
      requestHighAccuracyLocationPermission: ask('requestHighAccuracyLocationPermission'),
      askForLocationPermissionsAfterDenial: ask('askForLocationPermissionsAfterDenial'),
    },
  };
}
