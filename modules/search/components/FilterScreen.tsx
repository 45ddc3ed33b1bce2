import type { ReactNode } from 'react';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Title } from 'modules/page/components/Title';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import styles from './FilterScreen.module.css';

interface Props {
  title: string;
  onBack: () => void;
  /** At the right end of the bar. */
  actions?: ReactNode;
  /** The button that applies the choice. */
  footer: ReactNode;
  children: ReactNode;
}

/** A phone's whole screen for one filter. What is between the bar and the button scrolls. */
export function FilterScreen({ title, onBack, actions, footer, children }: Props) {
  const headingId = useHeadingId();
  return (
    <div className={styles.FilterScreen}>
      <Title>{title}</Title>
      <TopBar
        className={styles.Bar}
        title={
          <h1 id={headingId} className={styles.Title}>
            {title}
          </h1>
        }
        onBack={onBack}
        actions={actions}
      />
      <div className={styles.Body}>{children}</div>
      <footer className={styles.Footer}>{footer}</footer>
    </div>
  );
}
