import styles from './ContentToCome.module.css';

/** Keeps the end of the page out of sight until it is the end. */
export const ContentToCome = () => <div className={styles.ContentToCome} aria-busy />;
