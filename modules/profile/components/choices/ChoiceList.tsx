import type { ReactNode } from 'react';
import styles from './ChoiceList.module.css';

/** Boxes to tick, of which any number may be chosen. Give each `Checkbox` the class of `choiceRow`. */
export const ChoiceList = ({ label, children }: { label: string; children: ReactNode }) => (
  <div role="group" aria-label={label} className={styles.ChoiceList}>
    {children}
  </div>
);

export const choiceRow = styles.Row;
