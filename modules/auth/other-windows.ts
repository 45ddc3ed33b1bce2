import { filter, fromEvent, map, merge } from 'rxjs';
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

/**
 * The same holds for a login, and for the host as whom an organizer acts. A visitor's page that the browser kept as it stood has
 * heard of neither, and learns of them when Back shows it again.
 */
export const sessionsElsewhere = () =>
  merge(
    fromEvent<StorageEvent>(window, 'storage').pipe(filter(({ key, newValue }) => key === SESSION_KEY && !!newValue)),
    fromEvent<PageTransitionEvent>(window, 'pageshow').pipe(
      filter(({ persisted }) => persisted && !window.tdAccountId && !!deviceStorage.read(SESSION_KEY)),
    ),
  ).pipe(map(() => new RefreshEvent()));
