import styles from './LocationListSkeleton.module.css';

/** As high as the list of popular destinations. */
export const LocationListSkeleton = () => (
  <div className={styles.Skeleton} aria-hidden>
    {Array.from({ length: 10 }, (_place, index) => (
      <i key={index} />
    ))}
  </div>
);
