import type { ComponentProps } from 'react';
import styles from './TestProgress.module.css';

interface Props extends Pick<ComponentProps<'div'>, 'aria-hidden'> {
  total: number;
  completed: number;
}

/** One mark per question; those that were answered right are filled. */
export const TestProgress = ({ total, completed, ...rest }: Props) => (
  <div className={styles.TestProgress} role="img" aria-label={`${completed} of ${total} questions answered`} {...rest}>
    {Array.from({ length: total }, (_question, at) => (
      <i key={at} data-done={at < completed} />
    ))}
  </div>
);
