import type { ReactNode } from 'react';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { BrandHeader } from 'modules/page/components/BrandHeader';
import { platformTests } from 'platform/device';
import { useAccount } from '../use-account';

/** Around the log-in that takes the place of a page with its own way back: leads home as soon as there is something to read. */
export function LogInFrame({ children }: { children: ReactNode }) {
  const { loading, hasFailed } = useAccount();
  const hasWords = !loading || hasFailed;
  return (
    <>
      {platformTests.isAppBuild() ? <AppTopBar above="/" /> : hasWords && <BrandHeader />}
      {children}
    </>
  );
}
