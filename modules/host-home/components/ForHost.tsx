import type { ReactNode } from 'react';
import { Redirect } from 'core/navigation/redirect';
import type { Account } from 'core/records/account';
import { ForAccount } from 'modules/auth/components/ForAccount';

/** Hosts only. Everybody else is led home, once it is known who it is. */
export function ForHost({ children }: { children: (account: Account) => ReactNode }) {
  const home = <Redirect to="/" />;
  return <ForAccount login={home}>{(account) => (account.is_host ? children(account) : home)}</ForAccount>;
}
