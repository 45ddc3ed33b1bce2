import styles from './HiddenUntilLoaded.module.css';

/** Keeps the end of the page out of sight until it is the end. */
export const HiddenUntilLoaded = () => <div className={styles.HiddenUntilLoaded} aria-busy />;
