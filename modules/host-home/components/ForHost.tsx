import type { ReactNode } from 'react';
import { Redirect } from 'core/navigation/redirect';
import type { Account } from 'core/records/account';
import { useAccount } from 'modules/auth/use-account';
import { PageLoading } from 'modules/page/components/PageLoading';

/** Hosts only. Everybody else is led home, once it is known who it is. */
export function ForHost({ children }: { children: (account: Account) => ReactNode }) {
  const { account, loading } = useAccount();
  if (account?.is_host) return children(account);
  return loading && !account ? <PageLoading /> : <Redirect to="/" />;
}
