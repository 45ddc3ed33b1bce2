import clsx from 'clsx';
import styles from './Teaser.module.css';

interface Props {
  teaser: string;
  /** Another notice stands above and makes the cut. */
  isInactive?: boolean;
}

/** The one sentence that says why to come. */
export const Teaser = ({ teaser, isInactive }: Props) => (
  <p className={clsx(styles.Teaser, isInactive && styles.InactiveBlockOnTop)}>{teaser}</p>
);
