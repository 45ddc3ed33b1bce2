/*
 * Tells guests where they will meet, in a section that shows a sentence, a map, both, or nothing
 * at all. A free pick-up takes the place of the meeting point text, even when the experience has
 * one, and names the city instead.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PageSubject } from 'modules/experience/page-subject';
import { ExperienceMap } from 'modules/maps/components/ExperienceMap';
import { formatCityName } from 'modules/places/display-names';
import { ExperienceSectionTitle } from './ExperienceSectionTitle';
import styles from './MeetingPoint.module.css';

/** Where the day begins. */
export function MeetingPoint({ experience, city }: PageSubject) {
  const { t } = useTranslation();
  const { lat, lon } = experience.address.location;
  const { guestPickUp, meetingPoint = '' } = experience.attributes;
  // Just this exact value counts as a pick-up; with any other, the meeting point text is used.
  const isPickUp = guestPickUp === 'Free of charge';
  const hasMap = !!lat && !!lon;
  // Without a sentence or a map to show, the heading would stand alone, so the whole section goes.
  if (!isPickUp && !meetingPoint && !hasMap) return null;
  return (
    <section>
      <ExperienceSectionTitle>{t('ExperiencePage.ExperienceMap.whereWillWeMeet')}</ExperienceSectionTitle>
      {isPickUp && <p>{t('ExperiencePage.ExperienceMap.youWillBePickedUp', { city: formatCityName(city) })}</p>}
      {!isPickUp && meetingPoint && <p>{t('ExperiencePage.ExperienceMap.weWillMeetAt', { meetingPoint })}</p>}
      {hasMap && (
        <div className={styles.Map}>
          <ExperienceMap latitude={lat} longitude={lon} />
        </div>
      )}
    </section>
  );
}
