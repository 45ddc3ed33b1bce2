import { of } from 'rxjs';
import { deviceStorage } from 'core/browser/device-storage';
import type { Account } from 'core/records/account';
import { platformTests } from 'platform/device';

const SAVE_WITHIN = 5000;

/**
 * The accounts that one person has used, by id. The app keeps them on the device, so that the next launch shows them before
 * the backend answers; the web build remembers them as long as the session lasts.
 */
export class AccountCache {
  private readonly accounts = new Map<string, Account>();
  private isSaving = false;

  constructor(private readonly database: string) {
    if (!platformTests.isAppBuild()) return;
    const kept = deviceStorage.readJson<Account[]>(database);
    if (Array.isArray(kept)) for (const account of kept) this.accounts.set(account.id, account);
  }

  store(id: string, account: Account) {
    this.accounts.set(id, account);
    if (!platformTests.isAppBuild() || this.isSaving) return;
    this.isSaving = true;
    setTimeout(() => this.save(), SAVE_WITHIN);
  }

  load(id: string) {
    return this.accounts.get(id) ?? null;
  }

  set(account: Account) {
    this.store(account.id, account);
  }

  get(id: string) {
    return of(this.load(id));
  }

  private save() {
    this.isSaving = false;
    deviceStorage.writeJson(this.database, [...this.accounts.values()]);
  }
}
