import clsx from 'clsx';
import type { ReactNode } from 'react';
import { BackButton } from '../buttons/BackButton';
import styles from './TopBar.module.css';

interface Props {
  title?: ReactNode;
  /** Adds the button that leads back. */
  onBack?: () => void;
  /** Stands at the right end. */
  actions?: ReactNode;
  /** Keeps the bar at the top of the screen while the page scrolls. */
  fixed?: boolean;
  noBorder?: boolean;
  className?: string;
}

/** The bar over a full-screen page or dialog. */
export function TopBar({ title, onBack, actions, fixed, noBorder, className }: Props) {
  return (
    <>
      {fixed && <div className={styles.PushDown} />}
      <div className={clsx(styles.TopBar, fixed && styles.Fixed, noBorder && styles.NoBorder, className)}>
        <div className={styles.Left}>{onBack && <BackButton onClick={onBack} />}</div>
        <div className={styles.Center}>{title}</div>
        <div className={styles.Right}>{actions}</div>
      </div>
    </>
  );
}
