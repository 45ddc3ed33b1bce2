import { filter, fromEvent, map } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { LogoutEvent, RefreshEvent } from './auth-events';

const KEY = 'logged-out';

/** Windows of one browser share the session: who logs out in one of them does so in all. */
export function tellOtherWindows() {
  deviceStorage.write(KEY, 'true');
  deviceStorage.remove(KEY);
}

export const logoutsElsewhere = () =>
  fromEvent<StorageEvent>(window, 'storage').pipe(
    filter(({ key, newValue }) => key === KEY && !!newValue),
    map(() => new LogoutEvent()),
  );

const SWITCHED = 'account-switched';

/** The same holds for the host as whom an organizer acts. */
export function tellSwitch() {
  deviceStorage.write(SWITCHED, 'true');
  deviceStorage.remove(SWITCHED);
}

export const switchesElsewhere = () =>
  fromEvent<StorageEvent>(window, 'storage').pipe(
    filter(({ key, newValue }) => key === SWITCHED && !!newValue),
    map(() => new RefreshEvent()),
  );
