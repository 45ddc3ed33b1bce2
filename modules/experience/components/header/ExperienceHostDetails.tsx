/*
 * Introduces the host with a photo, a greeting that depends on the experience's country, the
 * personal title and the languages spoken. It keeps no state; pressing the contact button calls
 * goToContactForm, and where that leads is up to the caller.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PageSubject } from 'modules/experience/page-subject';
import { getHelloGreet } from 'modules/places/greetings';
import { Image } from 'modules/ui/components/pictures/Image';
import { ContactMeButton } from '../hosts/ContactMeButton';
import styles from './ExperienceHostDetails.module.css';

/**
 * Used for the element as well as for the picture that is requested, so the two sizes can't drift
 * apart.
 */
const FACE = { width: 80, height: 80 };

/** The host says hello. */
export function ExperienceHostDetails({
  experience,
  host,
  goToContactForm,
}: Pick<PageSubject, 'experience' | 'host'> & { goToContactForm: () => void }) {
  // The name goes through rich and the fixed words through t, because the place of the name in the
  // sentence differs between languages.
  const { t, rich } = useTranslation();
  const { firstName, photo, personal_title, spokenLanguages } = host;
  return (
    <div className={styles.Host}>
      <Image
        animate
        className={styles.hostAvatar}
        src={photo}
        alt={`Host ${firstName}`}
        {...FACE}
        options={{ ...FACE, crop: 'thumb' }}
      />
      <div>
        <p className={styles.Greeting}>
          {getHelloGreet(experience.country)}, {rich('ExperiencePage.ExperienceHostDetails.IAm', { hostName: firstName })}
        </p>
        <p>{personal_title}</p>
        <p>
          {t('ExperiencePage.ExperienceHostDetails.ISpeak')} {spokenLanguages.join(', ')}
        </p>
      </div>
      <ContactMeButton className={styles.Contact} buttonClassName={styles.Button} onClick={goToContactForm} />
    </div>
  );
}
