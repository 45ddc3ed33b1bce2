import clsx from 'clsx';
import type { ReactNode } from 'react';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import styles from './Tick.module.css';

interface Props {
  /** A bold line of its own above the text. */
  title?: ReactNode;
  /** What isn't there gets a cross. */
  isMissing?: boolean;
  /** In place of the checkmark. */
  icon?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** One point of a list that speaks for something. */
export const Tick = ({ title, isMissing, icon, className, children }: Props) => (
  <li className={clsx(styles.Tick, className)}>
    {icon ??
      (isMissing ? (
        <CrossIcon width={14} height={14} className={styles.Cross} />
      ) : (
        <CheckmarkIcon width={14} height={12} className={styles.Checkmark} />
      ))}
    <div>
      {title && <strong className={styles.Title}>{title}</strong>}
      {children}
    </div>
  </li>
);
