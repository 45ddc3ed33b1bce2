import { settings } from 'core/settings';
import { OutsideLink } from 'modules/ui/components/buttons/OutsideLink';
import styles from './OnlineBookBlock.module.css';

/** For who would bring more people than a host takes. */
export const LargerGroupNote = () => (
  <p className={styles.LargerGroup}>
    Looking to book for a larger group or for your team, visit our{' '}
    <OutsideLink href={settings.teamsPage} target="_blank">
      Tavendi For Teams
    </OutsideLink>{' '}
    website.
  </p>
);
