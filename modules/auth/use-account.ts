import { createContext, use } from 'react';
import { map, of, switchMap } from 'rxjs';
import { hub } from 'core/hub';
import type { Account } from 'core/records/account';
import { useStream } from 'core/streams/use-stream';

export interface CurrentAccount {
  loading: boolean;
  /** The account in use, or null when nobody is logged in. */
  account: Account | null;
  /** The person who logged in; another one than `account` while acting as a host. */
  realAccountId?: string;
  /** Somebody is logged in, and the account can't be read. It is asked for again and again. */
  hasFailed?: boolean;
}

const LOADING: CurrentAccount = { loading: true, account: null };

/** The session and the account behind it. */
const currentAccount = () =>
  hub.authState$.pipe(
    switchMap(({ loading, authInfo }) => {
      if (loading || !authInfo?.accountId) return of<CurrentAccount>({ loading, account: null });
      const { realAccountId } = authInfo;
      return hub.account$.pipe(
        map(({ loading: isLoading, account = null, offline }): CurrentAccount => ({
          loading: isLoading,
          account,
          realAccountId,
          hasFailed: !account && offline,
        })),
      );
    }),
  );

/** For the one provider around all views. */
export const useAccountStream = () => useStream(currentAccount, LOADING);

export const AccountContext = createContext(LOADING);
export const useAccount = () => use(AccountContext);
