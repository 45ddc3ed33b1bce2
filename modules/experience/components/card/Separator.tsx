import styles from './Separator.module.css';

/** Between two facts of one line. */
export const Separator = () => <span className={styles.Separator}> • </span>;
