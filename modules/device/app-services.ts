import type { Observable } from 'rxjs';
import type { LocationSource } from 'core/constants/location-source';
import type { AuthState } from 'modules/auth/auth-state';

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
  source: LocationSource;
  quality: 'STREET' | 'CITY' | 'COUNTRY';
}

/** What a push notification carries, as far as the backend has filled it in. */
export interface PushMessageData {
  type?: 'booking' | 'message' | 'search' | 'url';
  /** Of the booking, or of the person who writes. */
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

/** What has to be fetched, or waits for the phone. */
export type DeviceServices = Omit<AppServicesApi, 'keyboard'>;

/** Whom the services work for. */
export interface Session {
  authState$: Observable<AuthState>;
  accountId$: Observable<string | null>;
}
