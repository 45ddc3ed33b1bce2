import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './Badge.module.css';

/** A number in a small pink disc. */
export const Badge = ({ className, children }: { className?: string; children: ReactNode }) => (
  <b className={clsx(styles.Badge, className)}>{children}</b>
);
