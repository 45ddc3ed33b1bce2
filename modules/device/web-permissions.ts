import { ReplaySubject, firstValueFrom } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import type { AppServicesApi, PermissionState } from './app-services';

/** What came of the last question for a position, for browsers that can't be asked how a permission stands. */
const KEY = 'geolocationPermission';

type Answer = 'granted' | 'denied' | 'prompt';

/** How a permission stands. A browser that doesn't know it, or doesn't tell, has not granted it. */
async function query(name: 'geolocation' | 'push' | 'camera'): Promise<Answer> {
  if (!navigator.permissions) {
    if (name !== 'geolocation') return 'denied';
    return (deviceStorage.read(KEY) as Answer | null) ?? ('geolocation' in navigator ? 'prompt' : 'denied');
  }
  try {
    const descriptor = { name, ...(name === 'push' && { userVisibleOnly: true }) };
    return (await navigator.permissions.query(descriptor as PermissionDescriptor)).state;
  } catch {
    return 'denied';
  }
}

function toLocation(answer: Answer): PermissionState['location'] {
  const isGranted = answer === 'granted';
  return {
    inUse: isGranted,
    background: false,
    gpsEnabled: isGranted,
    getHighAccuracyPermission: isGranted,
    canRequestBackground: false,
    canRequestInUse: answer === 'prompt',
    canReRequest: false,
  };
}

/** What the browser lets us do, and the question for the visitor's position. */
export function createWebPermissions() {
  const permissions$ = new ReplaySubject<PermissionState>(1);

  async function refreshPermissions() {
    const [geolocation, push, camera] = await Promise.all([query('geolocation'), query('push'), query('camera')]);
    permissions$.next({
      backgroundRefresh: true,
      push: push === 'granted',
      camera: camera === 'granted',
      location: toLocation(geolocation),
    });
    return firstValueFrom(permissions$);
  }
  void refreshPermissions();

  /** The browser asks the visitor when somebody wants to know the position. */
  const requestLocation = () =>
    new Promise<boolean>((resolve) => {
      if (!navigator.geolocation) return resolve(false);
      navigator.geolocation.getCurrentPosition(
        () => {
          deviceStorage.write(KEY, 'granted');
          setTimeout(() => void refreshPermissions(), 200);
          void query('geolocation').then((answer) => resolve(answer === 'granted'));
        },
        ({ code, PERMISSION_DENIED }) => {
          deviceStorage.write(KEY, code === PERMISSION_DENIED ? 'denied' : 'prompt');
          resolve(false);
        },
      );
    });

  const permissionFunctions: Omit<AppServicesApi['permissionFunctions'], 'startPush'> = {
    requestLocationInUsePermission: requestLocation,
    requestLocationBackgroundPermission: requestLocation,
    askForLocationPermissionsAfterDenial: requestLocation,
    requestHighAccuracyLocationPermission: () => Promise.resolve(true),
  };
  return { permissions$, permissionFunctions, refreshPermissions };
}
