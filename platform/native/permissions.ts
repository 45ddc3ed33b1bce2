import { Observable } from 'rxjs';
import { answerOf } from './answer-of';
import { isAndroidPhone } from './device';

const plugin = () => window.phone!.permissions;

/** What the phone's owner lets the app do. Each question rejects when the phone can't tell. */
export const phonePermissions = {
  /** Phones that needn't be asked let the app refresh itself and send it messages. */
  getBackgroundRefresh: async () => {
    const question = plugin().getBackgroundRefresh;
    return question ? answerOf(question) : true;
  },
  getNotifications: async (): Promise<PhonePermission> => {
    const question = plugin().getNotifications;
    return question ? answerOf(question) : 'granted';
  },
  getLocation: async () => answerOf(plugin().getLocation),
  isLocationOn: async () => answerOf(plugin().isLocationOn),
  /** Androids alone have several ways to find a place. */
  isHighAccuracyOn: async () => isAndroidPhone() && (await answerOf(plugin().getLocationMode)) === 'high accuracy',
  isWifiAvailable: async () => answerOf(plugin().isWifiAvailable),
  isCameraAvailable: async () => answerOf(plugin().isCameraAvailable),

  requestLocation: async (mode: 'always' | 'when in use') =>
    answerOf<PhonePermission>((success, failure) => plugin().requestLocation(mode, success, failure)),
  requestHighAccuracy: async () => answerOf(plugin().requestHighAccuracy),
  locationChange$: new Observable<void>((subscriber) => plugin().onLocationChange(() => subscriber.next())),
  openSettings: () => plugin().openSettings(),
};
