import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './SubNavbar.module.css';

/** The bar under the navbar; without content there is none. */
export const SubNavbar = ({ transparent, children }: { transparent: boolean; children?: ReactNode }) =>
  children && (
    <div className={styles.subNavbarContainer}>
      <div className={clsx(styles.subNavbar, transparent && styles.subNavbarTransparent)}>
        <div>{children}</div>
      </div>
    </div>
  );
