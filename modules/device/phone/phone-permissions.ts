import deepEqual from 'fast-deep-equal';
import {
  Subject,
  debounceTime,
  distinctUntilChanged,
  firstValueFrom,
  fromEvent,
  merge,
  shareReplay,
  startWith,
  switchMap,
  tap,
} from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { Translator } from 'core/i18n/translator';
import { isAndroidPhone } from 'platform/native/device';
import { phoneDialogs } from 'platform/native/dialogs';
import { phonePermissions as ask } from 'platform/native/permissions';
import type { AppServicesApi, PermissionState } from '../app-services';

/** How long the phone must have been quiet after a return from its settings. */
const SETTLED = 2000;
const AGREED = ['user agreed', 'settings already satisfied'];

/** Androids ask again after a first no. */
const canAskForMore = (location: PhonePermission) =>
  location === 'not requested' || location === 'granted when in use' || (location === 'denied' && isAndroidPhone());

const toPush = (notifications: PhonePermission) => (notifications === 'not requested' ? null : notifications === 'granted');

const no = () => false;

/** A question that keeps its last answer when the phone fails to give another one. */
function lasting<Answer>(question: () => Promise<Answer>, last: Answer) {
  return async () => {
    try {
      last = await question();
    } catch (failure) {
      console.log('A permission could not be read', failure);
    }
    return last;
  };
}

/** What the phone has never told counts as something to ask for. */
function permissionsReader() {
  const getBackgroundRefresh = lasting(ask.getBackgroundRefresh, true);
  const getNotifications = lasting(ask.getNotifications, 'not requested');
  const getLocation = lasting(ask.getLocation, 'not requested');
  const isHighAccuracyOn = lasting(ask.isHighAccuracyOn, false);

  return async (): Promise<PermissionState> => {
    const [backgroundRefresh, notifications, location, gpsEnabled, isAccurate, wifi, camera] = await Promise.all([
      getBackgroundRefresh(),
      getNotifications(),
      getLocation(),
      ask.isLocationOn().catch(no),
      isHighAccuracyOn(),
      ask.isWifiAvailable().catch(no),
      ask.isCameraAvailable().catch(no),
    ]);
    const isAlways = location === 'granted';
    return {
      backgroundRefresh,
      push: toPush(notifications),
      camera,
      wifi,
      location: {
        inUse: isAlways || location === 'granted when in use',
        background: isAlways,
        gpsEnabled,
        getHighAccuracyPermission: isAccurate,
        canRequestBackground: canAskForMore(location),
        canRequestInUse: canAskForMore(location) && !gpsEnabled,
        canReRequest: true,
      },
    };
  };
}

/** Sends the phone's owner to its settings, and waits for the return. */
async function askForLocationPermissionsAfterDenial() {
  const text = (name: 'title' | 'message' | 'openSettings') => Translator.translateText(`Device.LocationDisabled.${name}`);
  const steps = text('message').replaceAll('\n', `\n${' '.repeat(8)}`);
  const cancel = Translator.translateText('UserEnvironment.ModalActions.cancel');
  const hasAgreed = await phoneDialogs.confirm(text('title'), steps, [text('openSettings'), cancel]);
  Analytics.track('App', hasAgreed ? 'Open settings' : 'Cancel', 'Location sharing reminder');
  if (!hasAgreed) return false;
  const isBack = firstValueFrom(fromEvent(document, 'getLocation').pipe(debounceTime(SETTLED)));
  ask.openSettings();
  await isBack;
  return true;
}

/** What the phone's owner lets the app do, and the questions for more of it. */
export function createPhonePermissions() {
  const refresh$ = new Subject<void>();
  const refreshPermissions = () => refresh$.next();

  const permissions$ = merge(refresh$, ask.locationChange$, fromEvent(document, 'resume')).pipe(
    startWith(null),
    switchMap(permissionsReader()),
    distinctUntilChanged(deepEqual),
    tap((permissions) => console.log('permissions$', JSON.stringify(permissions))),
    shareReplay(1),
  );

  const requestLocation = (mode: 'always' | 'when in use') => async () => {
    const answer = await ask.requestLocation(mode);
    setTimeout(refreshPermissions);
    const granted = { granted: 'always', 'granted when in use': 'in-use' }[answer as string];
    Analytics.track('App', 'location permissions', granted ?? 'never');
    return !!granted;
  };

  const permissionFunctions: Omit<AppServicesApi['permissionFunctions'], 'startPush'> = {
    requestLocationInUsePermission: requestLocation('when in use'),
    requestLocationBackgroundPermission: requestLocation('always'),
    async requestHighAccuracyLocationPermission() {
      try {
        return AGREED.includes(await ask.requestHighAccuracy()) || !isAndroidPhone();
      } catch (failure) {
        console.log('request High Accuracy Location Permission error', failure);
        return false;
      }
    },
    askForLocationPermissionsAfterDenial,
  };
  return { permissions$, permissionFunctions, refreshPermissions };
}
