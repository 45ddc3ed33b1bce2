import clsx from 'clsx';
import styles from './LoadingDots.module.css';

interface Props {
  isWhite?: boolean;
  size?: 's';
  className?: string;
}

/** Three dots that blink in turn while something is on its way. */
export const LoadingDots = ({ isWhite, size, className }: Props) => (
  <div
    role="status"
    aria-label="Loading"
    className={clsx(styles.LoadingDots, size === 's' && styles.Small, isWhite && styles.White, className)}
  >
    <i className={styles.Dot} />
    <i className={styles.Dot} />
    <i className={styles.Dot} />
  </div>
);
