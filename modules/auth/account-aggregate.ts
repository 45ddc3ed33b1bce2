/*
 * Keeps a session's accounts as streams that follow commands. `AccountActions` queues a command,
 * the handler passed to `super` carries it out through the client and answers with
 * `AccountChanged`, and the query processor turns that event into new states. Both streams begin
 * with `LoadAccount`; after a change, only `account$` asks the client again.
 */
import deepEqual from 'fast-deep-equal';
import { Subject, distinctUntilChanged, map, of, shareReplay, takeUntil, type Observable } from 'rxjs';
import type { Account } from 'core/records/account';
import { CQRS, ProcessManagerContainer, QueryProcessor, nothing } from 'core/streams/cqrs';
import { AccountClient } from './account-client';
import type { AccountState } from './account-state';
import type { AuthInfo } from './auth-state';

class UpdateAccount {
  constructor(readonly data: Record<string, unknown>) {}
}
class RefreshAccount {
  constructor(readonly saved: Partial<Account>) {}
}
type AccountCommand = UpdateAccount | RefreshAccount;

class AccountChanged {
  constructor(readonly accountId: string) {}
}
/** Starts both queries. */
class LoadAccount {}

export class AccountActions extends ProcessManagerContainer<AccountCommand, AccountChanged> {
  updateAccount = (data: Record<string, unknown>) => this.queue(new UpdateAccount(data));
  /** Reads the account again. What has just been saved of it holds until then. */
  refreshAccount = (saved: Partial<Account> = {}) => this.queue(new RefreshAccount(saved));
}

export class AccountQueryProcessor$ extends QueryProcessor<AccountChanged> {
  readonly account$: Observable<AccountState>;
  readonly realAccount$: Observable<AccountState>;
  private readonly ended = new Subject<void>();

  constructor(client: AccountClient) {
    super();
    const loading: AccountState = { loading: true };
    // States equal in content to the last one are dropped, and late subscribers get the latest at
    // once. `shareReplay(1)` stays subscribed to its source even when nobody listens, which is why
    // `takeUntil` stands before it.
    const query = (
      reducer: (event: AccountChanged | LoadAccount, state: AccountState) => AccountState | Observable<AccountState>,
    ) =>
      this.reduce<AccountState, LoadAccount>(reducer, loading, new LoadAccount()).pipe(
        distinctUntilChanged(deepEqual),
        takeUntil(this.ended),
        shareReplay(1),
      );
    this.account$ = query(() => client.getCurrent());
    // For `AccountChanged` the reducer hands back the state it was given, so the person's own
    // account isn't read again.
    this.realAccount$ = query((event, state) => (event instanceof LoadAccount ? client.getReal() : state));
  }

  end() {
    this.ended.next();
  }
}

/** The accounts behind one session: the one in use, and the person's own. Another session gets another aggregate. */
export class AccountAggregate extends CQRS<AccountCommand, AccountChanged, AccountActions, AccountQueryProcessor$> {
  constructor(readonly authInfo: AuthInfo) {
    const client = new AccountClient(authInfo);
    const changed = new AccountChanged(authInfo.accountId);
    // For an update, `changed` follows only once the client has answered, so the new read can't
    // overtake the save.
    super(new AccountActions(), new AccountQueryProcessor$(client), (command) => {
      if (command instanceof UpdateAccount) return client.updateAccount(command.data).pipe(map(() => changed));
      if (!(command instanceof RefreshAccount)) return nothing;
      // Has to precede the event: `changed` sets off `getCurrent`, and what was saved must be with
      // the client by then.
      client.keep(command.saved);
      return of(changed);
    });
  }

  /**
   * Disposing has to end the shared streams explicitly, as they don't stop when their last
   * subscriber leaves.
   */
  override dispose() {
    super.dispose();
    this.queries.end();
  }
}
