/*
 * Shows price, rating and a booking button for an experience, and starts the booking by sending
 * the guest on to choose a day and a time. The group comes from the shared availability, so the
 * price fits what was chosen elsewhere. A press records the host on show in the store and then
 * changes the page; nothing is booked here.
 */
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { getReviewsText } from 'modules/experience/experience-texts';
import type { PageSubject } from 'modules/experience/page-subject';
import { experiencePath } from 'modules/experience/route-id';
import { useAvailability } from 'modules/experience/use-availability';
import { Button } from 'modules/ui/components/buttons/Button';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './MobileBookFooter.module.css';
import { ExperiencePrice } from './ExperiencePrice';
import { KidsForFree } from './KidsForFree';

/** Leads to the choice of day and time with the host on show. */
export function BookNowFooter({ experience, host }: PageSubject) {
  const { t } = useTranslation();
  const { adults, children } = useAvailability(experience);
  // The attribute instantConfirmation is compared with the text 'true' below; any other value, a
  // boolean included, gives the button the words for a request.
  const { attributes, aggregates, reviews_count } = experience;
  const bookNow = () => {
    Analytics.track('Experience page', 'Click', 'Book now');
    // Stored before the page changes, so that the next page finds this host as the selected one
    // from its first render.
    hub.flux.actions.experiencefilter.setSelectedHost({ host });
    // The current query goes along unchanged.
    browserHistory.push(experiencePath(experience, 'filters/date-time/') + browserHistory.location.search);
  };
  return (
    <div className={styles.container}>
      <div className={styles.experienceDetails}>
        <ExperiencePrice experience={experience} nrOfAdults={adults} nrOfChildren={children} />
        <KidsForFree experience={experience} />
        <p className={styles.rating}>
          <Rating usePartials rating={aggregates.experience_rating} />
          {getReviewsText(reviews_count)}
        </p>
      </div>
      <Button gradient type="button" onClick={bookNow}>
        {t(
          attributes.instantConfirmation === 'true'
            ? 'ExperiencePage.BookBlock.bookNow'
            : 'ExperiencePage.BookBlock.requestToBook',
        )}
      </Button>
    </div>
  );
}
