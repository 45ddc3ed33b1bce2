import { Observable, filter } from 'rxjs';
import { askPhone } from './ask-phone';

const TRACKING = {
  desiredAccuracy: 100,
  debug: 0,
  stopOnTerminate: true,
  disableStopDetection: true,
  distanceFilter: 1000,
  preventSuspend: false,
  disableMotionActivityUpdates: true,
  maxDaysToPersist: 3,
  useSignificantChangesOnly: true,
};
const ONE_POSITION = { timeout: 30, maximumAge: 30_000, desiredAccuracy: 100, samples: 3 };

const plugin = () => window.phone!.backgroundLocation!;
const isFinal = ({ sample }: PhonePosition) => !sample;

/** The first position that is more than a measurement on the way to it. */
const position = () =>
  new Promise<PhonePosition>((resolve, reject) =>
    plugin().getCurrentPosition((found) => isFinal(found) && resolve(found), reject, ONE_POSITION),
  );

/** Finds the phone while the app isn't on screen, too. Some phones lack it. */
export const backgroundLocation = {
  isThere: () => !!window.phone?.backgroundLocation,
  configure: async () => askPhone<object>((success, failure) => plugin().configure(TRACKING, success, failure)),
  /** Where the phone tells by itself that it has come to. */
  positions$: new Observable<PhonePosition>((subscriber) => {
    const listener = (found: PhonePosition) => subscriber.next(found);
    plugin().on('location', listener);
    return () => plugin().un('location', listener);
  }).pipe(filter(isFinal)),
  /** Follows the phone for no longer than it takes to find it. */
  async locate() {
    const log = (failure: unknown) => console.log('BackgroundGeolocation', failure);
    await askPhone(plugin().start).catch(log);
    try {
      return await position();
    } finally {
      await askPhone(plugin().stop).catch(log);
    }
  },
};
