import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './PriceRow.module.css';

interface Props {
  label: ReactNode;
  value: ReactNode;
  /** For what leads to a sum. */
  small?: boolean;
  /** For the sum. */
  strong?: boolean;
  className?: string;
}

/** One line of a bill, within a `dl`. */
export const PriceRow = ({ label, value, small, strong, className }: Props) => (
  <div className={clsx(styles.PriceRow, small && styles.Small, strong && styles.Strong, className)}>
    <dt>{label}</dt>
    <dd>{value}</dd>
  </div>
);
