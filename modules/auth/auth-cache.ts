/*
 * Keeps one copy of the session under SESSION_KEY, in the browser's storage for the web or in
 * native storage for the app. Both classes answer with observables, so that a caller can treat the
 * immediate web storage and the promises of the native one alike.
 */
import { defer, from, of, type Observable } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { SESSION_KEY } from 'core/constants/device-keys';
import { NativeStorageWrapper } from 'platform/native-storage';
import type { AuthInfo } from './auth-state';

/** The device's copy of the session. A copy that can't be read or written counts as absent. */
export interface AuthCache {
  cacheAuthInfo(authInfo: AuthInfo): Observable<unknown>;
  fetchAuthInfo(): Observable<AuthInfo | null>;
  resetAuthInfo(): Observable<unknown>;
}

export class AuthWebCache implements AuthCache {
  cacheAuthInfo(authInfo: AuthInfo) {
    deviceStorage.writeJson(SESSION_KEY, authInfo);
    return of(authInfo);
  }

  fetchAuthInfo() {
    return of(deviceStorage.readJson<AuthInfo>(SESSION_KEY));
  }

  resetAuthInfo() {
    deviceStorage.remove(SESSION_KEY);
    return of(null);
  }
}

export class AuthNativeCache implements AuthCache {
  private readonly storage = new NativeStorageWrapper();

  /** Writes at once, whether or not anybody listens. */
  cacheAuthInfo(authInfo: AuthInfo) {
    // The catch turns a failed write into null, so a subscriber sees no error.
    return from(this.storage.set(SESSION_KEY, authInfo).catch(() => null));
  }

  fetchAuthInfo() {
    // Reads at each subscription, whereas the web class reads when the method is called.
    return defer(() => this.storage.getOrElse<AuthInfo | null>(SESSION_KEY, null));
  }

  resetAuthInfo() {
    return from(this.storage.remove(SESSION_KEY).catch(() => null));
  }
}
