import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './BlockTitle.module.css';

interface Props extends ComponentProps<'h2'> {
  headerTag?: 'h1' | 'h2' | 'h3';
}

/** The heading of a block of a page. */
export const BlockTitle = ({ headerTag: Heading = 'h2', className, ...rest }: Props) => (
  <Heading {...rest} className={clsx(styles.Title, className)} />
);
