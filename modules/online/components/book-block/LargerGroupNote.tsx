import { settings } from 'core/settings';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import styles from './OnlineBookBlock.module.css';

/** For who would bring more people than a host takes. */
export const LargerGroupNote = () => (
  <p className={styles.LargerGroup}>
    Looking to book for a larger group or for your team, visit our{' '}
    <ExternalAnchor href={settings.teamsPage} target="_blank">
      Tavendi For Teams
    </ExternalAnchor>{' '}
    website.
  </p>
);
