import clsx from 'clsx';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import styles from './PlayMark.module.css';

/** Says that a picture is a film. It lies in whatever starts it. */
export const PlayMark = ({ className }: { className?: string }) => (
  <span className={clsx(styles.PlayMark, className)}>
    <PlayIcon className={styles.Icon} />
  </span>
);
