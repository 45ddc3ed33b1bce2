import type { ReactNode } from 'react';
import styles from './Stops.module.css';

/** Steps that follow each other along a line. */
export const Stops = ({ children }: { children: ReactNode }) => <ol className={styles.Stops}>{children}</ol>;

interface Props {
  /** Marks where it starts. */
  icon?: ReactNode;
  when?: ReactNode;
  what: ReactNode;
  /** For tests: the place among those shown. */
  index?: number;
}

export const Stop = ({ icon, when, what, index }: Props) => (
  <li className={icon ? styles.Start : styles.Stop}>
    {icon && <span className={styles.Pin}>{icon}</span>}
    {when && (
      <h3 className={styles.When} data-test-id={index === undefined ? undefined : `schedule-when-item-${index}`}>
        {when}
      </h3>
    )}
    <p className={styles.What} data-test-id={index === undefined ? undefined : `schedule-what-item-${index}`}>
      {what}
    </p>
  </li>
);
