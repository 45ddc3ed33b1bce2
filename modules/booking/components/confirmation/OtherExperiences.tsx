/*
 * Suggests further experiences below a finished booking and links to a wider search. The
 * suggestions are loaded by the id of the booked experience, and `Loaded` passes them to the card
 * row once they are there. Online and local trips differ only in the link at the end, in both its
 * target and its text.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { hasNothing } from 'core/store/load-entry';
import { slugify } from 'core/text/slugify';
import { confirmationEvents } from 'modules/booking/confirmation-events';
import { useExperienceSuggestions } from 'modules/booking/use-experience-suggestions';
import { OriginalsItem } from 'modules/experience/components/card/OriginalsItem';
import { Loaded } from 'modules/page/components/Loaded';
import { formatCityName } from 'modules/places/display-names';
import { Link } from 'modules/ui/components/buttons/Link';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import styles from './OtherExperiences.module.css';

/** What else there is to do where the guest will be. */
export function OtherExperiences({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  const load = useExperienceSuggestions(trip.experience_id);
  // With nothing to suggest the whole section goes, heading and link included. The hooks above
  // have to run before this return.
  if (hasNothing(load)) return null;
  const isOnline = trip.experience_type === 'online';
  // An online trip leads to '/online/', since a city would say nothing about it. Otherwise the
  // path is built from the country and then the city, both turned into slugs, while the visible
  // text uses the display name of the city.
  return (
    <section className={styles.OtherExperiences}>
      <h2>{t('SearchPage.SubTitle.otherThingsToDoWithoutCity')}</h2>
      <Loaded from={load}>
        {(experiences) => (
          <CardRow>
            {experiences.map((experience) => (
              <OriginalsItem key={experience.id} isMobile as="li" experience={experience} />
            ))}
          </CardRow>
        )}
      </Loaded>
      <Link
        className={styles.SeeAll}
        to={isOnline ? '/online/' : `/s/${slugify(trip.country)}/${slugify(trip.city)}/`}
        onClick={confirmationEvents.toSearch}
      >
        {isOnline
          ? t('ConfirmationPage.Suggestions.allOnline')
          : t('SearchPage.SearchResults.removeFilterNoticeTextLocation', { location: formatCityName(trip.city) })}
      </Link>
    </section>
  );
}
