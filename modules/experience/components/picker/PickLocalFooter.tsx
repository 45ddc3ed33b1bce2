/*
 * Shows the price per person and a single button for the selected host. If that host is free at
 * the chosen time the button books; otherwise it opens the dates of this host. usePicker supplies
 * the host and the flags, and useBooking reports progress and errors back to the footer.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { experiencePath } from 'modules/experience/route-id';
import { useBooking } from 'modules/experience/use-booking';
import { usePricePerPerson } from 'modules/experience/use-price-per-person';
import { Button } from 'modules/ui/components/buttons/Button';
import { KidsForFree } from '../book-block/KidsForFree';
import styles from './PickLocalFooter.module.css';
import type { Picker } from './use-picker';

/** Books the host on show, or leads to the days on which this host is free. */
export function PickLocalFooter({ picker }: { picker: Picker }) {
  const { experience, selected, isPending, adults, children, date, time } = picker;
  const { t } = useTranslation();
  const { isBooking, error, book } = useBooking(experience, {
    // The hook has to run before the early return below, so selected may still be undefined here.
    onReserve: () => Analytics.track('Experience page', 'Choose host', selected?.firstName),
  });
  const price = usePricePerPerson(experience, { nrOfAdults: adults, nrOfChildren: children });
  if (!selected) return <div className={styles.Footer} />;

  // While times load, isFree can be false merely because none have come. Testing isPending as well
  // keeps the label from switching to "check dates" and back.
  const buttonText = t(selected.isFree || isPending ? 'ExperiencePage.Host.pickMe' : 'ExperiencePage.Host.checkDates');
  const press = () => {
    // A free host implies a chosen time, as withAvailability requires one; the further checks give
    // book values that aren't null.
    if (selected.isFree && date && time) book({ hostId: selected.id, date, time, adults, children });
    else {
      Analytics.track('Experience page', 'Check dates', selected.firstName);
      // The id is encoded to stay one path segment, which PickerDialogs reads back as hostId to
      // find the host.
      const pathname = experiencePath(experience, `locals/${encodeURIComponent(selected.id)}/filters/date-time/`);
      browserHistory.push({ pathname, search: browserHistory.location.search });
    }
  };
  return (
    <div className={styles.Footer} data-test-id="PickLocalFooter">
      <div className={styles.Text}>
        <p>
          <b className={styles.Price}>{price}</b>&nbsp;{t('PickLocal.Footer.perPerson')}
        </p>
        {experience.is_family_friendly ? (
          <KidsForFree experience={experience} />
        ) : (
          <p>
            {t('PickLocal.Footer.withHost')}&nbsp;{selected.firstName}
          </p>
        )}
        {error && selected.isFree ? (
          <p role="alert" className={styles.Failure}>
            {error}
          </p>
        ) : (
          <p className={styles.Tour}>{experience.title}</p>
        )}
      </div>
      <Button
        gradient
        type="button"
        data-test-id="PickLocalButton"
        aria-label={`${buttonText} ${selected.firstName}`}
        isLoading={isBooking || isPending}
        onClick={press}
      >
        {buttonText}
      </Button>
    </div>
  );
}
