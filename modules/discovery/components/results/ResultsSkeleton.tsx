import { ExperienceCardSkeleton } from 'modules/experience/components/card/ExperienceCardSkeleton';
import styles from './SearchResultsList.module.css';

/** Holds the room of cards that are on their way. */
export const ResultsSkeleton = ({ count }: { count: number }) => (
  <ul className={styles.List} aria-hidden>
    {Array.from({ length: count }, (_card, at) => (
      <li key={at}>
        <ExperienceCardSkeleton />
      </li>
    ))}
  </ul>
);
