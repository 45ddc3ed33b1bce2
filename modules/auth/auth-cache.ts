import { defer, from, of, type Observable } from 'rxjs';
import { NativeStorageWrapper } from 'platform/native-storage';
import type { AuthInfo } from './auth-state';

const KEY = 'authInfo';

/** The device's copy of the session. A copy that can't be read or written counts as absent. */
export interface AuthCache {
  cacheAuthInfo(authInfo: AuthInfo): Observable<unknown>;
  fetchAuthInfo(): Observable<AuthInfo | null>;
  resetAuthInfo(): Observable<unknown>;
}

export class AuthWebCache implements AuthCache {
  cacheAuthInfo(authInfo: AuthInfo) {
    try {
      localStorage.setItem(KEY, JSON.stringify(authInfo));
    } catch {
      // The session then lasts as long as its cookie.
    }
    return of(authInfo);
  }

  fetchAuthInfo() {
    try {
      return of(JSON.parse(localStorage.getItem(KEY) ?? 'null') as AuthInfo | null);
    } catch {
      return of(null);
    }
  }

  resetAuthInfo() {
    try {
      localStorage.removeItem(KEY);
    } catch {
      // Nothing was kept.
    }
    return of(null);
  }
}

export class AuthNativeCache implements AuthCache {
  private readonly storage = new NativeStorageWrapper();

  /** Writes at once, whether or not anybody listens. */
  cacheAuthInfo(authInfo: AuthInfo) {
    return from(this.storage.set(KEY, authInfo).catch(() => null));
  }

  fetchAuthInfo() {
    return defer(() => this.storage.getOrElse<AuthInfo | null>(KEY, null));
  }

  resetAuthInfo() {
    return from(this.storage.remove(KEY).catch(() => null));
  }
}
