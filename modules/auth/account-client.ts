import { EMPTY, Subject, defer, filter, map, merge, of, takeUntil, tap, timeout, type Observable } from 'rxjs';
import { accountAddress } from 'core/api/start-requests';
import { address } from 'core/http/address';
import { AjaxErrorResult, SafeAjaxClient } from 'core/http/ajax-client';
import type { Account } from 'core/records/account';
import { untilAnswered } from 'core/streams/until-answered';
import { AccountCache } from './account-cache';
import type { AccountState } from './account-state';
import type { AuthInfo } from './auth-state';

/** After this many milliseconds an answer no longer counts as on its way. */
const PATIENCE = 15_000;

/** Reads and changes the accounts of one session. */
export class AccountClient {
  private readonly client: SafeAjaxClient;
  private readonly cache: AccountCache;
  /** The address of each read as it begins: it takes the place of the one before. */
  private readonly begun = new Subject<string>();

  constructor(private readonly authInfo: AuthInfo) {
    this.client = new SafeAjaxClient(authInfo);
    this.cache = new AccountCache(authInfo.realAccountId);
  }

  getCurrent() {
    return this.read(this.authInfo.accountId, accountAddress());
  }

  getReal() {
    return this.read(this.authInfo.realAccountId, address`/api/v1/account/me`);
  }

  updateAccount(data: Record<string, unknown>) {
    return this.client.put(address`/api/v1/profile/${this.authInfo.accountId}`, data);
  }

  /** Completes the record on the device with what the backend has taken. */
  keep(saved: Partial<Account>) {
    const known = this.cache.load(this.authInfo.accountId);
    if (known) this.cache.set({ ...known, ...saved });
  }

  /**
   * The record that is known, which another read may bring first, then the backend's answer. A failed request is repeated
   * until it succeeds; who has no record to show meanwhile is told that there is none.
   */
  private read(id: string, url: string): Observable<AccountState> {
    this.begun.next(url);
    const answered = new Subject<void>();
    const kept = this.cache.get(id).pipe(
      takeUntil(answered),
      filter((account): account is Account => !!account?.id),
      map((account): AccountState => ({ account, loading: false, fromCache: true, offline: false })),
    );
    const ask = () =>
      this.client.get<Account>(url).pipe(
        map((answer) => (answer instanceof AjaxErrorResult ? null : answer.response)),
        timeout({ first: PATIENCE, with: () => of(null) }),
        tap((account) => {
          if (!account) return;
          answered.next();
          this.cache.set(account);
        }),
        map((account): AccountState | null => account && { account, loading: false, offline: false }),
      );
    const nothing = defer(() => (this.cache.load(id) ? EMPTY : of<AccountState>({ loading: true, offline: true })));
    return merge(kept, untilAnswered(ask, nothing)).pipe(takeUntil(this.begun.pipe(filter((other) => other === url))));
  }
}
