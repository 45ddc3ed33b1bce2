import type { ReactNode } from 'react';
import { useHeadingId } from 'modules/page/components/PageBody';
import styles from './ItineraryDetailsHeader.module.css';

interface Props {
  title: string;
  /** At the other end of the line above the title. */
  aside?: ReactNode;
  /** Stands below the title. */
  children?: ReactNode;
}

export const ItineraryDetailsHeader = ({ title, aside, children }: Props) => (
  <div>
    <p className={styles.Label}>
      Experience Details
      {aside}
    </p>
    <h1 id={useHeadingId()} className={styles.Title}>
      {title}
    </h1>
    {children}
  </div>
);
