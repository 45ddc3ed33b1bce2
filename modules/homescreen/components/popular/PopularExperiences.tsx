import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import { useWindowSize } from 'core/browser/use-window-size';
import { OriginalsItem } from 'modules/experience/components/card/OriginalsItem';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './PopularExperiences.module.css';

/** What most guests book at present; nothing until it is known. */
export function PopularExperiences() {
  const { t, language } = useTranslation();
  const isWide = useWindowSize().width >= 1300;
  const experiences = useFluxStore(['ExperienceStore'], (flux) => flux.store('ExperienceStore').getPopularExperiences());
  useEffect(() => void hub.flux.actions.experiences.fetchPopularExperiences(language), [language]);
  if (experiences.length === 0) return null;
  return (
    <Section title={t('UserEnvironment.PopularExperiences.popularExperiences')}>
      <Carousel className={styles.Cards}>
        {experiences.map((experience) => (
          <OriginalsItem key={experience.id} experience={experience} isMobile={!isWide} />
        ))}
      </Carousel>
    </Section>
  );
}
