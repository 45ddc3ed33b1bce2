/*
 * Sums up a trip in a few lines: title, host, start and the size of the group. It changes nothing
 * itself; its edit button leads to an address of its own for the guests. Whether the trip is
 * online or an offer decides how much of the group is shown.
 */
import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { isOffer } from 'modules/booking/trip-values';
import { useTripStart } from 'modules/booking/use-trip-start';
import { formatCityName } from 'modules/places/display-names';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './MobileBookingSummary.module.css';

/** The trip at the top of a phone's checkout. The group can still be changed, unless the host has made an offer for it. */
export function MobileBookingSummary({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // The date and the time are both written from `start`, the time with 24 hours, such as 14:30. If
  // `clockOf` is set, its city follows in brackets, to tell whose clock is meant.
  const { start, clockOf } = useTripStart(trip);
  const isOnline = trip.experience_type === 'online';
  // An online trip shows neither the number of people nor the edit button. An offer still shows
  // the number, but without the button.
  const canEdit = !isOnline && !isOffer(trip);
  const number = trip.numberOfGuestsIncludingChildren;
  // Exactly 1 takes the singular text; any other number, 0 included, takes the plural.
  const people =
    number === 1
      ? t('Common.SearchInput.person', { amountOfPeople: number })
      : t('CheckoutPage.Details.People', { numberOfPeople: number });
  return (
    <section className={styles.MobileBookingSummary}>
      <div>
        <h2>{trip.title}</h2>
        <p className={styles.Guide}>{t('CheckoutPage.BookingDetails.withLocalGuide', { hostName: trip.host.firstName })}</p>
      </div>
      <Avatar size={80} url={trip.host.photo} />
      <p className={styles.Facts}>
        <span>
          {writeDate(start, 'day')} • {lightFormat(start, 'HH:mm')}
          {clockOf && ` (${formatCityName(clockOf)})`}
        </span>
        {!isOnline && <span>{people}</span>}
        {canEdit && (
          <NavigationButton to={`/booking/${trip.id}/bookingdetails/guests/`} className={styles.Edit}>
            {t('CheckoutPage.BookingDetails.edit')}
          </NavigationButton>
        )}
      </p>
    </section>
  );
}
