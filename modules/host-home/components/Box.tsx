import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './Box.module.css';

interface Props {
  title: ReactNode;
  /** Stands beside the title. */
  aside?: ReactNode;
  className?: string;
  children?: ReactNode;
}

/** One subject of a host's page, framed. What is marked in its title stands out. */
export const Box = ({ title, aside, className, children }: Props) => (
  <section className={clsx(styles.Box, className)}>
    <header className={styles.Header}>
      <h2 className={styles.Title}>{title}</h2>
      {aside}
    </header>
    {children}
  </section>
);
