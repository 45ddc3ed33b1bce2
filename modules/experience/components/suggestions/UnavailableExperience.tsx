/*
 * Tells the reader that the experience can't be booked, offers others, and links to the list for
 * its city. No partner is passed on to MoreExperiences, so the row holds our own suggestions. The
 * link is built from the slugs of the country and the city.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { slugify } from 'core/text/slugify';
import type { PageSubject } from 'modules/experience/page-subject';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { MoreExperiences } from './MoreExperiences';
import styles from './UnavailableExperience.module.css';

/** Says that the experience can't be booked now, and what can. */
export function UnavailableExperience({ experience, city }: PageSubject) {
  const { t } = useTranslation();
  return (
    <section className={styles.UnavailableExperience}>
      <ExperienceSectionTitle>{t('ExperiencePage.Experience.unavailableTitle')}</ExperienceSectionTitle>
      <MoreExperiences experience={experience} />
      <Link className={styles.SeeAll} to={`/experiences/${slugify(experience.country)}/${slugify(city)}/`}>
        {t('UserEnvironment.Experiences.seeAll')} {'>'}
      </Link>
    </section>
  );
}
