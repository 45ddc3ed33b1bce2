import type { ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { platformTests } from 'platform/device';

interface Props {
  /** Where it leads when the page was opened by its address. */
  above: string;
}

/** The way back on pages that have no navbar in the app. */
export const AppTopBar = ({ above }: Props) =>
  platformTests.isAppBuild() && <TopBar noBorder onBack={() => browserHistory.goBack(above)} />;

/** Around what takes the place of a page that has its own way back, such as the log-in. */
export const UnderAppTopBar = ({ children }: { children: ReactNode }) => (
  <>
    <AppTopBar above="/" />
    {children}
  </>
);
