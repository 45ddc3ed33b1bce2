import { map, startWith, switchMap } from 'rxjs';
import { hub } from 'core/hub';
import { withStream } from 'core/streams/bindings';
import type { AccountState } from './account-state';

/** Gives a view the account in use, with how it stands. */
export const withAccount = withStream(() => hub.account$.pipe(startWith<AccountState>({ loading: true, offline: true })));

/** Gives a view the person who logged in. */
export const withRealAccount = withStream(() =>
  hub.aggregates$.pipe(
    switchMap(({ accountAggregate }) => accountAggregate.queries.realAccount$),
    map(({ account }) => (account ? { realAccount: account } : null)),
  ),
);

/** Tells a view whether somebody is logged in. */
export const withIsLoggedIn = withStream(() =>
  hub.authState$.pipe(map(({ authInfo }) => ({ isLoggedIn: !!authInfo?.accountId }))),
);
