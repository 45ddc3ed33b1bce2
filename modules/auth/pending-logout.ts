import { catchError, map, of, type Observable } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { address } from 'core/http/address';
import { AjaxErrorResult, SafeAjaxClient } from 'core/http/ajax-client';

const KEY = 'logout-pending';

/**
 * A logout that didn't reach the backend leaves the session's cookie valid: the next look at the session would log the
 * person in again. It is remembered on the device and carried out before anybody asks for the session.
 */
export const pendingLogout = {
  remember: () => deviceStorage.write(KEY, 'true'),
  forget: () => deviceStorage.remove(KEY),
  get isRemembered() {
    return deviceStorage.read(KEY) === 'true';
  },
};

/** Sends the logout and tells whether the backend took it. */
export const sendLogout = (): Observable<boolean> =>
  new SafeAjaxClient().post(address`/api/v1/authentication/logout`).pipe(
    map((answer) => !(answer instanceof AjaxErrorResult)),
    catchError(() => of(false)),
    map((done) => {
      if (done) pendingLogout.forget();
      else pendingLogout.remember();
      return done;
    }),
  );
