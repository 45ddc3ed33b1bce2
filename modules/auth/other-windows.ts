import { filter, fromEvent, map } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { SESSION_KEY } from 'core/constants/device-keys';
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

/** The same holds for a login, and for the host as whom an organizer acts. */
export const sessionsElsewhere = () =>
  fromEvent<StorageEvent>(window, 'storage').pipe(
    filter(({ key, newValue }) => key === SESSION_KEY && !!newValue),
    map(() => new RefreshEvent()),
  );
