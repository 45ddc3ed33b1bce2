/*
 * Puts its children in an h2 and turns two independent flags into classes.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './SectionHeader.module.css';

interface Props {
  /**
   * Left out, it adds no class, as clsx drops what is falsy.
   */
  topSpacing?: boolean;
  bottomSpacing?: boolean;
  children: ReactNode;
}

/** The second-level heading of a page section. */
export const SectionHeader = ({ topSpacing, bottomSpacing, children }: Props) => (
  <h2
    className={clsx(
      styles.SectionTitle,
      topSpacing && styles.SectionTitleTopSpacing,
      bottomSpacing && styles.SectionTitleBottomSpacing,
    )}
  >
    {children}
  </h2>
);
