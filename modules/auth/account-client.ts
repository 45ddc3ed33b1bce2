import { concat, defer, filter, map, tap, type Observable } from 'rxjs';
import { address } from 'core/http/address';
import { AjaxErrorResult, SafeAjaxClient } from 'core/http/ajax-client';
import type { Account } from 'core/records/account';
import { untilAnswered } from 'core/streams/until-answered';
import { AccountCache } from './account-cache';
import type { AccountState } from './account-state';
import type { AuthInfo } from './auth-state';

/** Reads and changes the accounts of one session. */
export class AccountClient {
  private readonly client: SafeAjaxClient;
  private readonly cache: AccountCache;

  constructor(private readonly authInfo: AuthInfo) {
    this.client = new SafeAjaxClient(authInfo);
    this.cache = new AccountCache(authInfo.realAccountId);
  }

  getCurrent() {
    return this.read(this.authInfo.accountId, address`/api/v1/account`);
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

  /** The record kept on the device, if there is one, then the backend's. A failed request is repeated until it succeeds. */
  private read(id: string, url: string): Observable<AccountState> {
    const kept = defer(() => this.cache.get(id)).pipe(
      filter((account): account is Account => !!account?.id),
      map((account): AccountState => ({ account, loading: false, fromCache: true, offline: false })),
    );
    const ask = () =>
      this.client.get<Account>(url).pipe(map((answer) => (answer instanceof AjaxErrorResult ? null : answer.response)));
    const fetched = untilAnswered(ask).pipe(
      tap((account) => this.cache.set(account)),
      map((account): AccountState => ({ account, loading: false, offline: false })),
    );
    return concat(kept, fetched);
  }
}
