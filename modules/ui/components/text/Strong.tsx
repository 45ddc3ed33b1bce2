/*
 * Turns a weight and a colour into classes on a strong element, and passes other attributes on.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './Strong.module.css';

interface Props extends ComponentProps<'strong'> {
  /**
   * Bold when left out.
   */
  weight?: 'bold' | 'semi-bold';
  color?: 'razzmatazz';
}

/** Words that stand out. */
export const Strong = ({ weight = 'bold', color, className, ...rest }: Props) => (
  <strong {...rest} className={clsx(weight === 'bold' ? styles.Bold : styles.SemiBold, color && styles.Razzmatazz, className)} />
);
