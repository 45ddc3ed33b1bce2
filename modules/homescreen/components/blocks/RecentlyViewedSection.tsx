/*
 * Shows the experiences viewed earlier and reports both when a card is seen and when it is
 * clicked. The list is read once on mount, so it stays as it was while the page is open. Both
 * reports come from one factory, which keeps their wording alike.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import { RecentlyViewedExperiences } from 'modules/experience/recently-viewed';
import { Section } from 'modules/ui/components/layout/Section';
import { CardRow } from 'modules/ui/components/pictures/CardRow';

/**
 * Takes the kind of event first and the experience second, so that 'view' and 'click' each yield a
 * ready handler. trackEvent gets two descriptions of the same event, one per argument.
 */
const report =
  (type: 'view' | 'click') =>
  ({ title }: Experience) =>
    trackEvent(
      { type, subject: 'Recently viewed experiences on homepage', valueString: title },
      { category: 'Homepage', action: `${type === 'view' ? 'View' : 'Click'} recently viewed experience`, label: title },
    );
const reportView = report('view');
const reportClick = report('click');

/** What was looked at last on this device, if anything. */
export function RecentlyViewedSection() {
  const { t } = useTranslation();
  const [experiences] = useState(() => RecentlyViewedExperiences.getAll());
  if (experiences.length === 0) return null;
  return (
    <Section title={t('UserEnvironment.LocationFilter.recentlyViewedExperiences')}>
      <CardRow>
        {experiences.map((experience) => (
          <RecentExperienceCard key={experience.id} experience={experience} />
        ))}
      </CardRow>
    </Section>
  );
}

function RecentExperienceCard({ experience }: { experience: Experience }) {
  const [watch, isSeen] = useInView({ triggerOnce: true });
  // isSeen stays true once set, so scrolling back and forth does not report the card again. A
  // different experience object would, as it is a dependency.
  useEffect(() => {
    if (isSeen) reportView(experience);
  }, [isSeen, experience]);
  return (
    <li ref={watch}>
      <ExperienceCard
        experience={experience}
        nrOfAdults={4}
        nrOfChildren={0}
        analyticsCategory="homepage"
        onClick={reportClick}
      />
    </li>
  );
}
