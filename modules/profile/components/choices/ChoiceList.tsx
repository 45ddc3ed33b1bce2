import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './ChoiceList.module.css';

interface Props {
  /** Tells a screen reader what is chosen here. */
  label: string;
  /** One below the other on wide screens too. */
  isColumn?: boolean;
  children: ReactNode;
}

/** Boxes to tick, of which any number may be chosen. Give each `Checkbox` the class of `choiceRow`. */
export const ChoiceList = ({ label, isColumn, children }: Props) => (
  <div role="group" aria-label={label} className={clsx(styles.ChoiceList, isColumn && styles.Column)}>
    {children}
  </div>
);

export const choiceRow = styles.Row;
