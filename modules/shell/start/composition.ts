import { Subject, type Observable } from 'rxjs';
import { whenIdle } from 'core/analytics/when-idle';
import { provideServices } from 'core/hub';
import { whenAccountLeft } from 'modules/auth/account-left';
import type { AccountState } from 'modules/auth/account-state';
import { AuthService } from 'modules/auth/auth-service';
import type { AuthInfo, AuthState } from 'modules/auth/auth-state';
import { reportAccount } from 'modules/auth/report-account';
import { createSessionStreams, type AggregateRecord } from 'modules/auth/session-streams';
import type { AppServicesApi } from 'modules/device/app-services';
import { createAppServices } from 'modules/device/create-app-services';
import { createFlux } from './flux';

declare module 'core/hub' {
  interface Services {
    authService: AuthService;
    /** How the session stands, from the first moment on. */
    authState$: Observable<AuthState>;
    /** The session, or null. */
    authInfo$: Observable<AuthInfo | null>;
    /** The account in use: another one while an organizer acts as a host. */
    accountId$: Observable<string | null>;
    /** When what belongs to an account must be emptied: another one has come, or the person has logged out. */
    accountLeft$: Observable<void>;
    aggregates$: Observable<AggregateRecord>;
    /** The account in use. After a logout it keeps its last value: ask for the session first, or use `useAccount`. */
    account$: Observable<AccountState>;
    /** The person who logged in. */
    realAccount$: Observable<AccountState>;
    appServices: AppServicesApi;
  }
}

/** Creates everything that exists once, in the order in which one thing needs another. */
export function composeServices() {
  const authService = new AuthService();
  provideServices({ authService });
  provideServices({ flux: createFlux() });
  const session = createSessionStreams(authService.queries.authInfo$);
  const accountLeft$ = new Subject<void>();
  provideServices({ ...session, accountLeft$ });
  // Once everybody who has something to empty listens: somebody else may have come since the last run.
  setTimeout(() => whenAccountLeft(session.accountId$, authService.logouts$).subscribe(accountLeft$));
  reportAccount(session.authInfo$, session.account$);
  session.authState$.subscribe(); // the session is read from now on, whoever listens

  console.log('deviceready');
  const appServices = createAppServices(session);
  provideServices({ appServices });
  whenIdle(() => appServices.location$.subscribe((point) => console.debug('appServices.location$', point)), 1000);
}
