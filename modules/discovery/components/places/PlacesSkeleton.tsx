import styles from './PlacesSkeleton.module.css';

/** Holds the room of a row of places. */
export const PlacesSkeleton = () => <div className={styles.PlacesSkeleton} aria-hidden />;
