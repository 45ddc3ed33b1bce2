import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './Paragraph.module.css';

/** Running text. */
export const Paragraph = ({ className, ...rest }: ComponentProps<'p'>) => (
  <p {...rest} className={clsx(styles.Paragraph, className)} />
);
