import { firstValueFrom } from 'rxjs';
import { hub } from 'core/hub';
import type { Account } from 'core/records/account';

/** Has the account in use read again, for the whole program. What has just been saved of it holds until then. */
export async function refreshAccount(saved?: Partial<Account>) {
  const { accountAggregate } = await firstValueFrom(hub.aggregates$);
  accountAggregate.actions.refreshAccount(saved);
}
