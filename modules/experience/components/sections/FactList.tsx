import type { ReactNode } from 'react';
import styles from './FactList.module.css';

/** What an experience is in a few words, in two columns where there is room. */
export const FactList = ({ children }: { children: ReactNode }) => <ul className={styles.List}>{children}</ul>;

export const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <li className={styles.Fact}>
    <span className={styles.Icon}>{icon}</span>
    <span>{children}</span>
  </li>
);
