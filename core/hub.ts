import type { Observable } from 'rxjs';
import type { AuthService } from 'modules/auth/auth-service';
import type { AggregateRecord } from 'modules/auth/session-streams';
import type { AccountState } from 'modules/auth/account-state';
import type { AuthInfo, AuthState } from 'modules/auth/auth-state';
import type { AppServicesApi } from 'modules/device/app-services';
import type { Flux } from 'core/store/flux';

/** What exists once in a run of the program. */
export interface Services {
  flux: Flux;
  authService: AuthService;
  /** How the session stands, from the first moment on. */
  authState$: Observable<AuthState>;
  /** The session, or null. */
  authInfo$: Observable<AuthInfo | null>;
  /** The account in use: another one while an organizer acts as a host. */
  accountId$: Observable<string | null>;
  aggregates$: Observable<AggregateRecord>;
  /** The account in use. After a logout it keeps its last value: ask for the session first, or use `useAccount`. */
  account$: Observable<AccountState>;
  /** The person who logged in. */
  realAccount$: Observable<AccountState>;
  appServices: AppServicesApi;
}

const services: Partial<Services> = {};

/** For the composition root, and for tests that put their own services in. */
export const provideServices = (some: Partial<Services>) => void Object.assign(services, some);

/**
 * The program's single services. Read them when something is called or drawn, never while a module loads: the
 * composition root fills the hub when the program starts.
 */
export const hub = new Proxy({} as Services, {
  get(_target, name: keyof Services) {
    const service = services[name];
    if (!service) throw new Error(`hub.${name} was read before the program started`);
    return service;
  },
});
