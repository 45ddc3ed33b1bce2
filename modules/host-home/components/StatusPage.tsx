import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { Page } from 'modules/page/components/Page';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import styles from './StatusPage.module.css';

interface Props {
  /** A small line over the heading. */
  label?: string;
  heading?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages around a host's status. On a phone it brings the way back. */
export const StatusPage = ({ label, heading, children }: Props) => (
  <>
    {useIsMobile() && <TopBar noBorder onBack={() => browserHistory.goBack('/host/home/')} />}
    <Page
      lang="en"
      column="narrow"
      className={styles.StatusPage}
      title="Your status"
      heading={
        heading && (
          <>
            {label && <small className={styles.Label}>{label}</small>}
            {heading}
          </>
        )
      }
    >
      {children}
      <PushDown />
    </Page>
  </>
);
