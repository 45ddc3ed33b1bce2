import type { ReactNode } from 'react';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { UnderAppTopBar } from 'modules/page/components/AppTopBar';

/** A booking belongs to somebody: who isn't logged in can do so in its place, and then goes on. */
export const ForGuest = ({ children }: { children: ReactNode }) => (
  <ForAccount frame={UnderAppTopBar}>{() => children}</ForAccount>
);
