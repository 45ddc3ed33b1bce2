import { distinctUntilChanged, filter, map, merge, pairwise, share, startWith, tap, type Observable } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';

const LAST_ACCOUNT = 'lastAccount';

/**
 * Tells when what belongs to an account must go: another account has come, or the person has logged out. A session that
 * expires and a refused password are no reason, as unsent words are kept for the login that follows, even after a reload.
 */
export const whenAccountLeft = (accountId$: Observable<string | null>, logouts$: Observable<unknown>): Observable<void> =>
  merge(accountId$.pipe(filter((id) => id !== null)), logouts$.pipe(map(() => null))).pipe(
    startWith(deviceStorage.readJson<string>(LAST_ACCOUNT)),
    distinctUntilChanged(),
    tap((id) => deviceStorage.writeJson(LAST_ACCOUNT, id)),
    pairwise(),
    filter(([left]) => left !== null),
    map(() => undefined),
    share(),
  );

/**
 * Safari keeps pages that were left as they stood, deaf to log-outs, and shows them again on Back. One of an account that is no
 * longer in use starts anew.
 */
export function renewPageOfOther({ persisted }: PageTransitionEvent) {
  const { tdAccountId } = window;
  if (persisted && tdAccountId && deviceStorage.readJson<string>(LAST_ACCOUNT) !== tdAccountId) window.location.reload();
}
