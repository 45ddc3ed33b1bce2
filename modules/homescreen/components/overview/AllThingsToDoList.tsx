/*
 * Lists the experiences found for a place as cards, with a button to the full search when there
 * are more than a few. The hits come in ready made; the party is passed on untouched to the cards,
 * which need it for their prices. Once the list scrolls into view, its experiences are published
 * for analytics under the name of the place.
 */
import { useEffect } from 'react';
import { viewedList$ } from 'core/analytics/viewed';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHits } from 'core/records/hits';
import type { Party } from 'modules/experience/use-price-per-person';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { placePath, type OverviewPlace } from 'modules/homescreen/overview';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './AllThingsToDoList.module.css';
import { OverviewExperienceCard } from './OverviewExperienceCard';
import { reportOverview } from './report-overview';
import button from './ShowAll.module.css';

/**
 * The button needs a total above this: 12 results show no button, 13 do. It does not cut the list,
 * which shows the hits as they come.
 */
const FEW = 12;

interface Props extends Party {
  place: OverviewPlace;
  found: SearchHits<Experience>;
}

/** What there is to do, and the way to all of it. */
export function AllThingsToDoList({ place, found: { hits, total }, ...party }: Props) {
  const { t } = useTranslation();
  const [watch, isInView] = useInView();
  // The narrowest name known, used for reports and not shown to the guest.
  const label = place.city || place.country || 'global';
  // Does nothing until the list is in view. If the hits or the place change while it is visible,
  // the new list is published too.
  useEffect(() => {
    const experienceList = hits.map(({ _source }) => _source);
    if (isInView) viewedList$.next({ list: `Overview page things to to list: ${label}`, experienceList });
  }, [isInView, label, hits]);
  // Has to come after the hooks, which must run in the same order on every render.
  if (total === 0) return null;
  const { destination } = place;
  return (
    <Section
      title={
        destination ? t('OverviewPage.ThingsToDoList.title', { destination }) : t('UserEnvironment.Experiences.allThingsToDo')
      }
    >
      <ul ref={watch} className={styles.List}>
        {hits.map(({ _id, _source }, index) => (
          <OverviewExperienceCard
            key={_id}
            experience={_source}
            index={index}
            analyticsCategory={window.currentPageCategory}
            onClick={({ title }) => reportOverview('view experience page', title)}
            {...party}
          />
        ))}
      </ul>
      {total > FEW && (
        <p className={button.ShowAll}>
          <LinkButton
            invertedBorder
            rel="nofollow"
            to={`/s${placePath(place)}`}
            onClick={() => reportOverview('Click all experiences', label)}
          >
            {t('OverviewPage.ThingsToDoList.button')}
          </LinkButton>
        </p>
      )}
    </Section>
  );
}
