/*
 * Draws an h1 with a class of its own and optional space below.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './SectionTitle.module.css';

interface Props {
  bottomSpacing?: boolean;
  /**
   * Joined after the component's own classes, not in place of them.
   */
  className?: string;
  children: ReactNode;
}

/** The main heading of a page section. */
export const SectionTitle = ({ bottomSpacing, className, children }: Props) => (
  <h1 className={clsx(styles.SectionTitle, bottomSpacing && styles.BottomSpacing, className)}>{children}</h1>
);
