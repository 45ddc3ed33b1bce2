import type { ReactNode } from 'react';
import styles from './FactLine.module.css';

/** "€44 pp • 2.5 hours • Food tours": each fact stays whole, and no line begins or ends with a dot. Empty ones are left out. */
export const FactLine = ({ facts }: { facts: readonly ReactNode[] }) => (
  <span className={styles.FactLine}>
    {facts.filter(Boolean).map((fact, at) => (
      <span key={at} className={styles.Fact}>
        {at > 0 && <i className={styles.Dot}> • </i>}
        {fact}
      </span>
    ))}
  </span>
);
