import styles from './EmptyState.module.css';

/** A letter that has been read, and the quiet around it. */
export const EmptyPicture = () => (
  <svg aria-hidden className={styles.Picture} width={320} height={216} viewBox="0 0 397.68 268.72">
    <path d="M40 238h318M112 238V126l86-58 86 58v112M112 126l86 62 86-62M112 238l62-66M284 238l-62-66" />
    <path d="M142 146V96h112v50" className={styles.Letter} />
    <path d="M162 116h72M162 134h46" />
    <path d="M306 62l52-22-20 50-12-18zM326 72l32-32M300 88c-12 8-22 8-30 2" className={styles.Detail1} />
    <path
      d="M84 74c6-14 28-12 28 5 0 14-17 23-28 30-11-7-28-16-28-30 0-17 22-19 28-5z"
      className={styles.Detail2}
      fill="var(--blush)"
    />
    <path
      d="M58 238c-2-22-14-34-30-38 0 20 10 34 30 38zM58 238c0-26 8-44 26-54 6 24-4 44-26 54zM322 238c2-16 12-26 26-30 0 16-8 28-26 30z"
      className={styles.Detail3}
    />
  </svg>
);
