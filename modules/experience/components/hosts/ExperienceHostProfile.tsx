/*
 * Draws the section in which a single host offers to shape the tour: a portrait, three numbered
 * steps and two buttons. Both buttons call the same `goToContactForm`, which the page hands down,
 * so the section keeps no state of its own. One translated title serves both as the heading and as
 * the caption of the portrait.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PageSubject } from 'modules/experience/page-subject';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import { Image } from 'modules/ui/components/pictures/Image';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { ContactMeButton } from './ContactMeButton';
import styles from './ExperienceHostProfile.module.css';

/**
 * Spread twice below, as props of the image and inside its `options`, so the two sizes can't drift
 * apart.
 */
const PORTRAIT = { width: 470, height: 400 };
/**
 * The order counts: the number beside a step is its index plus one, so the first key gets 1 and
 * the third gets 3.
 */
const STEPS = [
  'ExperiencePage.HostProfile.tellMeTravelDateGroupSize',
  'ExperiencePage.HostProfile.tellMePreferences',
  'ExperiencePage.HostProfile.waitForPersonalizedOffer',
] as const;

/** How the host makes the tour one's own. While there is a choice of hosts, nobody can say "I". */
export function ExperienceHostProfile({ isOriginals, host, goToContactForm }: PageSubject & { goToContactForm: () => void }) {
  const { t } = useTranslation();
  // Stays below the hook, since React needs the same hooks to run in each render.
  if (isOriginals) return null;
  const title = t('ExperiencePage.HostProfile.personalizeThisTour');
  return (
    <section className={styles.Profile} data-test-id="ExperienceHostProfile">
      <div className={styles.Title}>
        <ExperienceSectionTitle>{title}</ExperienceSectionTitle>
      </div>
      <figure className={styles.Figure}>
        <Image
          animate
          loading="lazy"
          className={styles.Portrait}
          src={host.photo}
          alt={`Host ${host.firstName}`}
          {...PORTRAIT}
          options={{ ...PORTRAIT, crop: 'fill', gravity: 'face' }}
        />
        <figcaption className={styles.Caption}>
          <span>{title}</span>
          <ContactMeButton onClick={goToContactForm} />
        </figcaption>
      </figure>
      <div>
        <ol className={styles.Steps}>
          {STEPS.map((step, index) => (
            <li key={step} className={styles.Step}>
              <NumberIcon number={index + 1} width={34} height={38} className={styles.Hand} />
              {t(step)}
            </li>
          ))}
        </ol>
        <ContactMeButton className={styles.WideButton} testId="ExperienceHostProfile-ContactButton" onClick={goToContactForm} />
      </div>
    </section>
  );
}
