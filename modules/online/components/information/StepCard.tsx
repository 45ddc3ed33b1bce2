import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './StepCard.module.css';

interface Props {
  /** Fills the height that it is given with its picture. */
  horizontal?: boolean;
  ordinal: number;
  title: string;
  description: string;
  /** The picture below the words. */
  children: ReactNode;
}

/** One step of several. The first word of its title counts most. */
export function StepCard({ horizontal, ordinal, title, description, children }: Props) {
  const [first, ...rest] = title.split(' ');
  return (
    <section className={clsx(styles.StepCard, horizontal && styles.StepCardHorizontal)}>
      <div className={styles.TextContainer}>
        <h2 className={styles.Title}>
          <b className={styles.Ordinal}>{ordinal}</b> {first} <span>{rest.join(' ')}</span>
        </h2>
        <p>{description}</p>
      </div>
      {children}
    </section>
  );
}
