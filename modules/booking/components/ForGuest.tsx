import type { ReactNode } from 'react';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
import { useAccount } from 'modules/auth/use-account';
import { PageLoading } from 'modules/page/components/PageLoading';

/** A booking belongs to somebody: who isn't logged in can do so in its place, and then goes on. */
export function ForGuest({ children }: { children: ReactNode }) {
  const { account, loading } = useAccount();
  if (account) return children;
  return loading ? <PageLoading /> : <LoginRequired />;
}
