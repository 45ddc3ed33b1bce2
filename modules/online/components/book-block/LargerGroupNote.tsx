import { settings } from 'core/settings';
import styles from './OnlineBookBlock.module.css';

/** For who would bring more people than a host takes. */
export const LargerGroupNote = () => (
  <p className={styles.LargerGroup}>
    Looking to book for a larger group or for your team, visit our{' '}
    <a href={settings.teamsPage} target="_blank" rel="noopener noreferrer">
      Tavendi For Teams
    </a>{' '}
    website.
  </p>
);
