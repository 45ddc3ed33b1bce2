/*
 * Loads experiences for the searched place and introduces them with titles above a slider. The
 * section stays away until there are enough of them, except after a failure, which is passed to
 * Loaded. Nearness to the viewport is measured here and handed down, so the slides can hold back
 * their pictures.
 */
import { useInView } from 'core/browser/use-in-view';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { placeNameOf } from 'modules/locals/place-name';
import { useLocalsExperiences } from 'modules/locals/use-locals-experiences';
import { Loaded } from 'modules/page/components/Loaded';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LocalsExperienceSlides } from './LocalsExperienceSlides';
import styles from './LocalSearchExperienceSlider.module.css';

/**
 * Two experiences show no section, three do.
 */
const FEWEST = 3;

/** What the hosts of the place do with their guests. */
export function LocalSearchExperienceSlider({ filterObject }: { filterObject: LocalsSearchFilters }) {
  const { t } = useTranslation();
  const load = useLocalsExperiences(filterObject);
  // Called before the early return below, since hooks must run in the same order on each render.
  const [watch, isNear] = useInView({ rootMargin: '100% 0px', triggerOnce: true });
  if (load.status !== LOADING_STATUS.FAILED && load.data.length < FEWEST) return null;
  const location = placeNameOf(filterObject);
  // The slides are keyed by the first experience: when another list starts with a different one,
  // they are mounted anew and do not keep the old position.
  return (
    <section ref={watch} className={styles.Section}>
      <h2 className={styles.Title}>{t('LocalSearch.ExperienceSlider.IntroTitle')}</h2>
      <p className={styles.Description}>{t('LocalSearch.ExperienceSlider.IntroDescription', { location })}</p>
      <h3 className={styles.ExperiencesTitle}>{t('LocalSearch.ExperienceSlider.Title', { destination: location })}</h3>
      <Loaded from={load}>
        {(experiences) => (
          <LocalsExperienceSlides
            key={experiences[0]!._id}
            experiences={experiences.map(({ _source }) => _source)}
            isNear={isNear}
          />
        )}
      </Loaded>
    </section>
  );
}
