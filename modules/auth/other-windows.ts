import { filter, fromEvent, map } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { SESSION_KEY } from 'core/constants/device-keys';
import { LogoutEvent, RefreshEvent } from './auth-events';
import type { AuthInfo } from './auth-state';

const KEY = 'logged-out';

/** Windows of one browser share the session: who logs out in one of them does so in all. */
export function tellOtherWindows() {
  deviceStorage.write(KEY, String(window.tdAuthToken));
  deviceStorage.remove(KEY);
}

/** A window that slept hears late of a log-out, and may know the session that has begun since. */
const isLoggedInAnew = (endedToken: string | null) => {
  const session = deviceStorage.readJson<AuthInfo>(SESSION_KEY);
  return !!session && session.token !== endedToken;
};

export const logoutsElsewhere = () =>
  fromEvent<StorageEvent>(window, 'storage').pipe(
    filter(({ key, newValue }) => key === KEY && !!newValue),
    map(({ newValue }) => (isLoggedInAnew(newValue) ? new RefreshEvent() : new LogoutEvent())),
  );

/** The same holds for a login, and for the host as whom an organizer acts. */
export const sessionsElsewhere = () =>
  fromEvent<StorageEvent>(window, 'storage').pipe(
    filter(({ key, newValue }) => key === SESSION_KEY && !!newValue),
    map(() => new RefreshEvent()),
  );
