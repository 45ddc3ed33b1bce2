import { Fragment, useEffect, useState, type ReactNode } from 'react';
import { hub } from 'core/hub';

/** Begins its content anew when another account comes, which must not see what was typed before. */
export function ForOneAccount({ children }: { children: ReactNode }) {
  const [accounts, setAccounts] = useState(0);
  useEffect(() => {
    const leaving = hub.accountLeft$.subscribe(() => setAccounts((count) => count + 1));
    return () => leaving.unsubscribe();
  }, []);
  return <Fragment key={accounts}>{children}</Fragment>;
}
