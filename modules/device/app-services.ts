import { NEVER, of, type Observable } from 'rxjs';

export interface PermissionState {
  backgroundRefresh: boolean;
  /** Null when it has never been asked for. */
  push: boolean | null;
  camera: boolean;
  wifi?: boolean;
  location: {
    inUse: boolean;
    background: boolean;
    gpsEnabled: boolean;
    getHighAccuracyPermission: boolean;
    canRequestBackground: boolean;
    canRequestInUse: boolean;
    canReRequest: boolean;
  };
}

export interface LocationPoint {
  location: { latitude: number; longitude: number };
  source: 'GPS' | 'IP';
  quality: 'STREET' | 'CITY' | 'COUNTRY';
}

/** What a push notification carries. */
export interface PushMessageData {
  type: 'booking' | 'message' | 'search' | 'url';
  id?: string;
  city?: string;
  country?: string;
  url?: string;
  templateName?: string;
  language?: string;
}

/** The device as the screens know it. Every field is always there, whatever the device can do. */
export interface AppServicesApi {
  permissions$: Observable<PermissionState>;
  pushEvents$: Observable<PushMessageData>;
  location$: Observable<LocationPoint>;
  locationFunctions: { getLocation(): Promise<LocationPoint> };
  permissionFunctions: {
    startPush(): void;
    requestLocationBackgroundPermission(): Promise<boolean>;
    requestLocationInUsePermission(): Promise<boolean>;
    requestHighAccuracyLocationPermission(): Promise<boolean>;
    askForLocationPermissionsAfterDenial(): Promise<boolean>;
  };
  keyboard: { resetKeyboard(): void; useLongFormKeyboard(): void; useSimpleKeyboard(): void };
}

const NO_PERMISSIONS: PermissionState = {
  backgroundRefresh: false,
  push: false,
  camera: false,
  location: {
    inUse: false,
    background: false,
    gpsEnabled: false,
    getHighAccuracyPermission: false,
    canRequestBackground: false,
    canRequestInUse: false,
    canReRequest: false,
  },
};
const refused = () => Promise.resolve(false);
const none = () => {};

/** A device that offers nothing: what the record holds for every service that isn't there. */
export const withoutDevice = (): AppServicesApi => ({
  permissions$: of(NO_PERMISSIONS),
  pushEvents$: NEVER,
  location$: NEVER,
  locationFunctions: { getLocation: () => Promise.reject(new Error('This device tells no location')) },
  permissionFunctions: {
    startPush: none,
    requestLocationBackgroundPermission: refused,
    requestLocationInUsePermission: refused,
    requestHighAccuracyLocationPermission: refused,
    askForLocationPermissionsAfterDenial: refused,
  },
  keyboard: { resetKeyboard: none, useLongFormKeyboard: none, useSimpleKeyboard: none },
});
