import { Observable } from 'rxjs';
import { askPhone } from './ask-phone';
import { isAndroidPhone } from './device';

const plugin = () => window.phone!.permissions;

/** What the phone's owner lets the app do. Each question rejects when the phone can't tell. */
export const phonePermissions = {
  /** Phones that needn't be asked let the app refresh itself and send it messages. */
  getBackgroundRefresh: async () => {
    const question = plugin().getBackgroundRefresh;
    return question ? askPhone(question) : true;
  },
  getNotifications: async (): Promise<PhonePermission> => {
    const question = plugin().getNotifications;
    return question ? askPhone(question) : 'granted';
  },
  getLocation: async () => askPhone(plugin().getLocation),
  isLocationOn: async () => askPhone(plugin().isLocationOn),
  /** Androids alone have several ways to find a place. */
  isHighAccuracyOn: async () => isAndroidPhone() && (await askPhone(plugin().getLocationMode)) === 'high accuracy',
  isWifiAvailable: async () => askPhone(plugin().isWifiAvailable),
  isCameraAvailable: async () => askPhone(plugin().isCameraAvailable),

  requestLocation: async (mode: 'always' | 'when in use') =>
    askPhone<PhonePermission>((success, failure) => plugin().requestLocation(mode, success, failure)),
  requestHighAccuracy: async () => askPhone(plugin().requestHighAccuracy),
  locationChange$: new Observable<void>((subscriber) => plugin().onLocationChange(() => subscriber.next())),
  openSettings: () => plugin().openSettings(),
};
