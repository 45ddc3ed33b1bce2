import type { ReactNode } from 'react';
import { AccountContext, useAccountStream } from '../use-account';

/** Stands once around all views, which read the account by `useAccount`. */
export const AccountProvider = ({ children }: { children: ReactNode }) => (
  <AccountContext value={useAccountStream()}>{children}</AccountContext>
);
