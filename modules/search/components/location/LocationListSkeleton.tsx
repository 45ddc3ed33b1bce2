import styles from './LocationListSkeleton.module.css';

/** As high as the list of popular destinations, unless told how many places are to come. */
export const LocationListSkeleton = ({ places = 10 }) => (
  <div className={styles.Skeleton} aria-hidden>
    {Array.from({ length: places }, (_place, index) => (
      <i key={index} />
    ))}
  </div>
);
