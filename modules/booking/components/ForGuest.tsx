import type { ReactNode } from 'react';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LogInFrame } from 'modules/auth/components/LogInFrame';

/** A booking belongs to somebody: who isn't logged in can do so in its place, and then goes on. */
export const ForGuest = ({ children }: { children: ReactNode }) => <ForAccount frame={LogInFrame}>{() => children}</ForAccount>;
