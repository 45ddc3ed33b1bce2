import type { ReactNode } from 'react';
import styles from './Details.module.css';

/** One subject of a booking. Where there is room, its heading stands on the left. */
export const DetailsBlock = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={styles.Block}>
    <h2>{title}</h2>
    <div>{children}</div>
  </section>
);
