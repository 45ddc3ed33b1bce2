import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './FootBar.module.css';

/** The bar with the next step that stays at the bottom of a narrow screen. */
export const FootBar = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={clsx(styles.FootBar, className)} />
);
