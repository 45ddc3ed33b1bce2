/*
 * Shows the best experience of each category as large cards in a sideways row. Once the row comes
 * into view, the experiences are published for analytics, and presses on the cards and on the next
 * button are reported under the page's own category. The party passes through to the cards for
 * their prices.
 */
import { useEffect } from 'react';
import { viewedList$ } from 'core/analytics/viewed';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Party } from 'modules/experience/use-price-per-person';
import type { OverviewPlace, TopCategory } from 'modules/homescreen/overview';
import { Section } from 'modules/ui/components/layout/Section';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { OverviewExperienceCard } from './OverviewExperienceCard';
import { reportOnPage } from './report-overview';

interface Props extends Party {
  place: OverviewPlace;
  /**
   * Categories must not repeat, since they serve as keys of the cards.
   */
  experiences: readonly TopCategory[];
}

/** The best of each kind. */
export function TopCategoriesCarousel({ place, experiences, ...party }: Props) {
  const { t } = useTranslation();
  const [watch, isInView] = useInView();
  const label = place.city || place.country || 'global';
  // The bare experiences are published, without their categories. A change of place or experiences
  // while the row is visible publishes the new list as well.
  useEffect(() => {
    const experienceList = experiences.map(({ experience }) => experience);
    if (isInView) viewedList$.next({ list: `Overview page top 5: ${label}`, experienceList });
  }, [isInView, label, experiences]);
  // Stands below the hooks so that they run on every render, and spares the page a title that
  // counts zero.
  if (experiences.length === 0) return null;
  return (
    <Section title={t('OverviewPage.TopCategories.title', { number: experiences.length, destination: place.destination })}>
      <div ref={watch}>
        <CardRow onSideButton={(side) => side === 'next' && reportOnPage('Click next best things to do slider', label)}>
          {experiences.map(({ category, experience }) => (
            <OverviewExperienceCard
              key={category}
              isTopCategory
              experience={experience}
              destination={place.destination}
              analyticsCategory={window.currentPageCategory}
              onClick={({ title }) => reportOnPage('Click best things to do', title)}
              {...party}
            />
          ))}
        </CardRow>
      </div>
    </Section>
  );
}
