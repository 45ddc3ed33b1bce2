import type { ReactNode } from 'react';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { platformTests } from 'platform/device';
import { WayHome } from './WayHome';

/** Around the log-in that takes the place of a page with its own way back. */
export const LogInFrame = ({ children }: { children: ReactNode }) => (
  <>
    {platformTests.isAppBuild() ? <AppTopBar above="/" /> : <WayHome />}
    {children}
  </>
);
