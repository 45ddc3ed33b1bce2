import styles from './TestProgress.module.css';

/** One mark per question; those that were answered right are filled. */
export const TestProgress = ({ total, completed }: { total: number; completed: number }) => (
  <div className={styles.TestProgress} role="img" aria-label={`${completed} of ${total} questions answered`}>
    {Array.from({ length: total }, (_question, at) => (
      <i key={at} data-done={at < completed} />
    ))}
  </div>
);
