/*
 * The main heading of a page, with the id that useHeadingId gives it.
 */
import type { ReactNode } from 'react';
import { useHeadingId } from 'modules/page/components/PageBody';
import styles from './TravelSafelyTitle.module.css';

export const TravelSafelyTitle = ({ children }: { children: ReactNode }) => (
  <h1 id={useHeadingId()} className={styles.Title}>
    {children}
  </h1>
);
