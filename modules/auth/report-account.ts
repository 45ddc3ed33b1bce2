import { map, of, switchMap, type Observable } from 'rxjs';
import { NewAnalytics } from 'core/analytics/new-analytics';
import type { AccountState } from './account-state';
import type { AuthInfo } from './auth-state';

/** Events carry the account in use, and nobody's as soon as its session is over, however it ended. */
export function reportAccount(authInfo$: Observable<AuthInfo | null>, account$: Observable<AccountState>) {
  const accounts = authInfo$.pipe(
    switchMap((authInfo) =>
      // The account before may still be there while the next one loads.
      authInfo ? account$.pipe(map(({ account }) => (account?.id === authInfo.accountId ? account : null))) : of(null),
    ),
  );
  return accounts.subscribe((account) => (account ? NewAnalytics.setAccount(account) : NewAnalytics.resetAccount()));
}
