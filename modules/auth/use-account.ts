import { createContext, use, useEffect, useState } from 'react';
import { map, of, switchMap } from 'rxjs';
import { hub } from 'core/hub';
import type { Account } from 'core/records/account';

export interface CurrentAccount {
  loading: boolean;
  /** The account in use, or null when nobody is logged in. */
  account: Account | null;
  /** The person who logged in; another one than `account` while acting as a host. */
  realAccountId?: string;
}

const LOADING: CurrentAccount = { loading: true, account: null };

/** Follows the session and the account behind it. */
export function useAccountStream() {
  const [current, setCurrent] = useState(LOADING);
  useEffect(() => {
    const states = hub.authState$.pipe(
      switchMap(({ loading, authInfo }) => {
        if (loading || !authInfo?.accountId) return of<CurrentAccount>({ loading, account: null });
        const { realAccountId } = authInfo;
        return hub.account$.pipe(
          map((state): CurrentAccount => ({ loading: state.loading, account: state.account ?? null, realAccountId })),
        );
      }),
    );
    const subscription = states.subscribe(setCurrent);
    return () => subscription.unsubscribe();
  }, []);
  return current;
}

export const AccountContext = createContext(LOADING);
export const useAccount = () => use(AccountContext);
