import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './HelpBlock.module.css';

/** Some of those who answer. */
const STAFF = ['Maud', 'Ravi', 'Elena'];

/** Whom to write to. The app has its own way to them. */
export const HelpBlock = ExcludeOnPlatforms(['app'])(() => (
  <PageContainer className={styles.HelpBlock}>
    <ul className={styles.Avatars}>
      {STAFF.map((name) => (
        <li key={name}>
          <Avatar size={96} url={`${settings.pictures}faces/${name.toLowerCase()}.jpg`} />
          {name}
        </li>
      ))}
    </ul>
    <h1 className={styles.Title}>We are here to help</h1>
    <p>
      {STAFF[0]}, {STAFF[1]} or any of our other support heroes will gladly help you.
      <br />
      Write us an email.
    </p>
    <div className={styles.ButtonContainer}>
      <ExternalLinkButton
        gradient
        target="_blank"
        href={`mailto:${pageSettings.onlineSupport}?subject=Question%20about%20Tavendi%20live`}
      >
        Send email
      </ExternalLinkButton>
      <p>or mail to {pageSettings.onlineSupport}</p>
    </div>
    <p className={styles.ResponseTime}>
      Response time: <b>within 48 hours</b>
    </p>
  </PageContainer>
));
