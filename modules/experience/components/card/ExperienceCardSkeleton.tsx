import styles from './ExperienceCardSkeleton.module.css';

/** Holds the room of a card that is on its way. */
export const ExperienceCardSkeleton = () => (
  <div className={styles.ExperienceCardSkeleton} aria-hidden>
    <i className={styles.Picture} />
    <i className={styles.Face} />
    <i className={styles.Line} />
    <i className={styles.Line} />
    <i className={styles.Line} />
  </div>
);
