import { Subject, defer, filter, startWith, type Observable } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import type { Account } from 'core/records/account';
import { platformTests } from 'platform/device';

const SUFFIX = '_accounts';

/** For a device that changes hands. */
export const removeKeptAccounts = () => deviceStorage.removeAll((key) => key.endsWith(SUFFIX));

/**
 * The accounts that one person has used, by id. The app keeps them on the device, so that the next launch shows them before
 * the backend answers; the web build remembers them as long as the session lasts.
 */
export class AccountCache {
  private readonly accounts = new Map<string, Account>();
  private readonly stored$ = new Subject<Account>();
  private readonly database: string;

  constructor(personId: string) {
    this.database = personId + SUFFIX;
    if (!platformTests.isAppBuild()) return;
    const kept = deviceStorage.readJson<Account[]>(this.database);
    if (Array.isArray(kept)) for (const account of kept) this.accounts.set(account.id, account);
  }

  store(id: string, account: Account) {
    this.accounts.set(id, account);
    // At once: a phone may end the app at any moment.
    if (platformTests.isAppBuild()) deviceStorage.writeJson(this.database, [...this.accounts.values()]);
    this.stored$.next(account);
  }

  load(id: string) {
    return this.accounts.get(id) ?? null;
  }

  set(account: Account) {
    this.store(account.id, account);
  }

  /** The record, and each that takes its place. */
  get(id: string): Observable<Account | null> {
    return defer(() =>
      this.stored$.pipe(
        filter((account) => account.id === id),
        startWith(this.load(id)),
      ),
    );
  }
}
