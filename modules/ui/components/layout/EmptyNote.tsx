import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './EmptyNote.module.css';

/** Stands in the place of a list that has nothing in it yet, and says so. */
export const EmptyNote = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={clsx(styles.EmptyNote, className)} />
);
