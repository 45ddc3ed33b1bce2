/*
 * Asks for the top experiences in the guest's language and shows them as a carousel of cards under
 * a translated title. The question is put once per language through the shared load, and the
 * section draws from whatever state that load is in.
 */
import { getTopExperiences } from 'core/api/experiences';
import { useWindowSize } from 'core/browser/use-window-size';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { hasNothing } from 'core/store/load-entry';
import { OriginalsItem } from 'modules/experience/components/card/OriginalsItem';
import { Loaded } from 'modules/page/components/Loaded';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './PopularExperiences.module.css';

const popularExperiences = question(async (lang: string) => (await getTopExperiences(lang)).relations);

/** What most guests book at present; nothing until it is known. */
export function PopularExperiences() {
  const { t, language } = useTranslation();
  // Narrower windows get the mobile form of the card, desktop ones too: at 1280 wide isMobile is
  // true, at 1300 it is false.
  const isWide = useWindowSize().width >= 1300;
  const load = useLoad(popularExperiences(language));
  // Leaves before the section is drawn, so that its title never stands over an empty space.
  if (hasNothing(load)) return null;
  return (
    <Section title={t('UserEnvironment.PopularExperiences.popularExperiences')}>
      <Loaded from={load}>
        {(experiences) => (
          <Carousel className={styles.Cards}>
            {experiences.map((experience) => (
              <OriginalsItem key={experience.id} experience={experience} isMobile={!isWide} />
            ))}
          </Carousel>
        )}
      </Loaded>
    </Section>
  );
}
