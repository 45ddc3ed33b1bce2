import clsx from 'clsx';
import styles from './Thumbs.module.css';
import { ThumbsUpIcon } from './ThumbsUpIcon';

const SIZE = { width: 21, height: 21 };

/** Three thumbs. Only the last one tells scores apart: full, half full at 4, empty at 3. */
export const Thumbs = ({ score }: { score: number }) => (
  <span className={styles.Thumbs}>
    <ThumbsUpIcon {...SIZE} />
    <ThumbsUpIcon {...SIZE} />
    <span className={clsx(score === 4 && styles.HalfFilled, score === 3 && styles.NotFilled)}>
      <ThumbsUpIcon {...SIZE} />
      {score === 4 && <ThumbsUpIcon {...SIZE} className={styles.Half} />}
    </span>
  </span>
);
