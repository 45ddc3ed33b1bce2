/*
 * Keeps one current picture of the browser's geolocation, push and camera permissions. Creating it
 * starts a first refresh at once; each refresh queries all three together and emits a complete
 * state, which permissions$ replays to late subscribers. The three location requests share one
 * function that goes through getCurrentPosition, notes the outcome under LAST_ANSWER and answers
 * with a boolean.
 */
import { ReplaySubject, firstValueFrom } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import type { AppServicesApi, PermissionState } from './app-services';
import { LAST_ANSWER, completePermissions, queryPermission } from './permissions-interface';

/** How a permission stands. A browser that doesn't know it has not granted it. */
async function query(name: 'geolocation' | 'push' | 'camera') {
  try {
    // For the other names the spread is of false, which adds nothing to the descriptor.
    return (await queryPermission({ name, ...(name === 'push' && { userVisibleOnly: true }) })).state;
  } catch {
    return 'denied';
  }
}

function toLocation(answer: Awaited<ReturnType<typeof query>>): PermissionState['location'] {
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
  completePermissions();
  const permissions$ = new ReplaySubject<PermissionState>(1);

  async function refreshPermissions() {
    const [geolocation, push, camera] = await Promise.all([query('geolocation'), query('push'), query('camera')]);
    permissions$.next({
      backgroundRefresh: true,
      push: push === 'granted',
      camera: camera === 'granted',
      location: toLocation(geolocation),
    });
    // The subject holds the state emitted just above, so this resolves with it without waiting for
    // another.
    return firstValueFrom(permissions$);
  }
  void refreshPermissions();

  /** The browser asks the visitor when somebody wants to know the position. */
  const requestLocation = () =>
    new Promise<boolean>((resolve) => {
      if (!navigator.geolocation) return resolve(false);
      navigator.geolocation.getCurrentPosition(
        () => {
          deviceStorage.write(LAST_ANSWER, 'granted');
          // Runs apart from the answer below, so a caller may learn of the yes before permissions$
          // has emitted the new state.
          setTimeout(() => void refreshPermissions(), 200);
          void query('geolocation').then((answer) => resolve(answer === 'granted'));
        },
        ({ code, PERMISSION_DENIED }) => {
          // Only a refusal counts as denied; a timeout or a position that can't be found leaves
          // the question open as 'prompt'.
          deviceStorage.write(LAST_ANSWER, code === PERMISSION_DENIED ? 'denied' : 'prompt');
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
