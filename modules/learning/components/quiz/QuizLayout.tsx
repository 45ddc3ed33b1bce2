import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { Page } from 'modules/page/components/Page';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import styles from './QuizLayout.module.css';

interface Props {
  heading: ReactNode;
  onBack?: () => void;
  /** Stays at the bottom of a phone's screen. */
  footer?: ReactNode;
  children: ReactNode;
}

const close = () => browserHistory.push('/');

/** The frame of a quiz: a way back, a way out, and the next step at the bottom. */
export function QuizLayout({ heading, onBack, footer, children }: Props) {
  const isMobile = useIsMobile();
  return (
    <div lang="en" className={styles.Quiz}>
      <TopBar
        noBorder
        className={styles.Bar}
        onBack={onBack}
        actions={
          <RoundButton label="Close" onClick={close}>
            <CloseIcon width={12} height={12} />
          </RoundButton>
        }
      />
      <Page heading={heading} className={styles.Content}>
        {children}
        {footer && (isMobile ? <FootBar>{footer}</FootBar> : <div className={styles.Footer}>{footer}</div>)}
      </Page>
    </div>
  );
}
