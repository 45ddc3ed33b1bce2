import { createPortal } from 'react-dom';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './LoadingPortal.module.css';

/** Covers the whole window while something has to end first. */
export const LoadingPortal = () =>
  createPortal(
    <div className={styles.LoadingPortal}>
      <LoadingDots />
    </div>,
    document.body,
  );
