/*
 * Shows the one host of an experience with photo, linked name, title, languages and a contact
 * button, followed by the promise of a personalized tour. The promise is a component of its own
 * because the header for several hosts ends with it too.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { ExperienceHost } from 'core/records/host';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import { ContactMeButton } from '../hosts/ContactMeButton';
import styles from './HostInformation.module.css';

/**
 * Element and requested picture share this size, so the photo is neither stretched nor loaded
 * larger than asked for.
 */
const FACE = { width: 80, height: 80 };

/** The person behind the experience, right below its title. */
export function HostInformation({ host, goToContactForm }: { host: ExperienceHost; goToContactForm: () => void }) {
  const { t, rich } = useTranslation();
  const { firstName, photo, pretty_url, personal_title, spokenLanguages } = host;
  // A whole element is passed into the translated sentence, so only the name becomes a link,
  // wherever the language puts it. The encoding keeps a slash or a question mark in pretty_url
  // from changing the path.
  const hostName = <Link to={`/host/${encodeURIComponent(pretty_url)}/`}>{firstName}</Link>;
  return (
    <div data-test-id="HostInformation">
      <div className={styles.Host}>
        <Image
          animate
          className={styles.Face}
          src={photo}
          alt={`Host ${firstName}`}
          {...FACE}
          options={{ ...FACE, crop: 'thumb' }}
        />
        <div>
          <p className={styles.Name}>{rich('Common.withHost', { hostName })}</p>
          <p>{personal_title}</p>
          <p className={styles.Languages}>
            {withColon(t('ExperiencePage.ExperienceHostDetails.ISpeak'))} {spokenLanguages.join(', ')}
          </p>
        </div>
        <ContactMeButton onClick={goToContactForm} />
      </div>
      <PersonalizePromise />
    </div>
  );
}

/** "This private tour can be 100% personalized for you" */
export function PersonalizePromise() {
  const { t } = useTranslation();
  return (
    <p className={styles.Promise}>
      <CheckmarkIcon width={14} height={12} className={styles.Checkmark} />
      {t('ExperiencePage.Header.personalizeTitle')}
    </p>
  );
}
