import { distinctUntilChanged, filter, fromEvent, map, merge, pairwise, share, startWith, tap, type Observable } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import { accountCache } from 'core/browser/storage-cache';
import { removeKeptAccounts } from './account-cache';
import { RefreshEvent } from './auth-events';

const LAST_ACCOUNT = 'lastAccount';

/**
 * Empties the device when it goes from one account to another. A window that slept hears late of that: what the device keeps by
 * then is what the next one has written in another window.
 */
function handOver(next: string | null) {
  const owner = deviceStorage.readJson<string>(LAST_ACCOUNT);
  if (owner === next) return;
  if (owner !== null) {
    accountCache.clear();
    removeKeptAccounts();
  }
  deviceStorage.writeJson(LAST_ACCOUNT, next);
}

/**
 * Tells when what belongs to an account must go: another account has come, or the person has logged out. A session that
 * expires and a refused password are no reason, as unsent words are kept for the login that follows, even after a reload.
 */
export const whenAccountLeft = (accountId$: Observable<string | null>, logouts$: Observable<unknown>): Observable<void> =>
  merge(accountId$.pipe(filter((id) => id !== null)), logouts$.pipe(map(() => null))).pipe(
    startWith(deviceStorage.readJson<string>(LAST_ACCOUNT)),
    distinctUntilChanged(),
    tap(handOver),
    pairwise(),
    filter(([left]) => left !== null),
    map(() => undefined),
    share(),
  );

/** Whether the page stands in the name of an account that is no longer in use. */
const isLeftBehind = () => !!window.tdAccountId && deviceStorage.readJson<string>(LAST_ACCOUNT) !== window.tdAccountId;

/**
 * Browsers keep pages that were left as they stood, deaf to what has happened since, and show them again on Back. Then they ask
 * for the session; one of an account that is no longer in use starts anew.
 */
export const returnsToKeptPage = () =>
  fromEvent<PageTransitionEvent>(window, 'pageshow').pipe(
    filter(({ persisted }) => persisted),
    tap(() => isLeftBehind() && window.location.reload()),
    filter(() => !isLeftBehind()),
    map(() => new RefreshEvent()),
  );
