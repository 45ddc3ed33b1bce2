/*
 * Derives from the stream of auth states what the program reads of the session: its info, the
 * account id and the aggregate that loads the accounts. Each step drops repeats and replays its
 * latest value, so late subscribers start with the current state and share one aggregate. The
 * account streams follow whichever aggregate is the latest.
 */
import deepEqual from 'fast-deep-equal';
import { distinctUntilChanged, filter, map, scan, shareReplay, startWith, switchMap, tap, type Observable } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { AccountAggregate } from './account-aggregate';
import { InitialAuthState, withoutToken, type AuthInfo, type AuthState } from './auth-state';

export interface AggregateRecord {
  accountAggregate: AccountAggregate;
  unsubscribe(): void;
}

function openAggregate(authInfo: AuthInfo): AggregateRecord {
  const accountAggregate = new AccountAggregate(authInfo);
  // Lasts as long as the aggregate and has to end with it, which is why the record carries its own
  // `unsubscribe`.
  const identified = accountAggregate.queries.account$.subscribe(({ account }) => account && Analytics.identify(account));
  return {
    accountAggregate,
    unsubscribe() {
      // This runs inside the `scan` below, where a thrown error would end `aggregates$` for
      // everybody. It is logged instead, and the next aggregate can open.
      try {
        identified.unsubscribe();
        accountAggregate.dispose();
      } catch (failure) {
        console.error(failure);
      }
    },
  };
}

/** The streams by which everybody reads the session and its accounts. */
export function createSessionStreams(states$: Observable<AuthState>) {
  const authState$ = states$.pipe(startWith(InitialAuthState), distinctUntilChanged(deepEqual), shareReplay(1));

  const authInfo$ = authState$.pipe(
    map(({ authInfo }) => authInfo),
    distinctUntilChanged(deepEqual),
    tap((authInfo) => console.debug('authInfo$', withoutToken(authInfo))),
    shareReplay(1),
  );

  // Quieter than `authInfo$`: a new token for the same account changes the info but not the id, so
  // nothing is emitted here.
  const accountId$ = authInfo$.pipe(
    map((authInfo) => authInfo?.accountId ?? null),
    distinctUntilChanged(),
    tap((accountId) => console.debug('accountId$', accountId)),
    shareReplay(1),
  );

  /** One aggregate per session. A logout makes none, so the last one stays until the next login. */
  const aggregates$ = authState$.pipe(
    filter(({ loading }) => !loading),
    map(({ authInfo }) => authInfo),
    filter((authInfo): authInfo is AuthInfo => !!authInfo?.accountId),
    distinctUntilChanged(deepEqual),
    scan((before: AggregateRecord | null, authInfo) => {
      // The old aggregate is closed before the next one opens, so two sessions are never served
      // side by side.
      before?.unsubscribe();
      return openAggregate(authInfo);
    }, null),
    filter((record) => record !== null),
    tap(({ accountAggregate }) => console.debug('aggregates$', withoutToken(accountAggregate.authInfo))),
    shareReplay(1),
  );

  const account$ = aggregates$.pipe(switchMap(({ accountAggregate }) => accountAggregate.queries.account$));
  const realAccount$ = aggregates$.pipe(switchMap(({ accountAggregate }) => accountAggregate.queries.realAccount$));
  return { authState$, authInfo$, accountId$, aggregates$, account$, realAccount$ };
}
