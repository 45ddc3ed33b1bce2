import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './ChoiceList.module.css';

interface Props {
  /** Tells a screen reader what is chosen here. */
  label: string;
  /** One below the other on wide screens too. */
  isColumn?: boolean;
  children: ReactNode;
}

/** Boxes to tick, each a `ChoiceRow`, of which any number may be chosen. */
export const ChoiceList = ({ label, isColumn, children }: Props) => (
  <div role="group" aria-label={label} className={clsx(styles.ChoiceList, isColumn && styles.Column)}>
    {children}
  </div>
);

export const ChoiceRow = (props: ComponentProps<typeof Checkbox>) => <Checkbox {...props} className={styles.Row} />;
