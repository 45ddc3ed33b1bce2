import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip, TripPreview } from 'core/records/trip';
import { Strong } from 'modules/ui/components/text/Strong';
import { shortIdOf, isOnline, isStored } from 'modules/booking/trip-values';
import { useTripStart } from 'modules/booking/use-trip-start';
import styles from './Trip.module.css';
import { TripDetailsRows } from './TripDetailsRows';
import { TripHostHeader } from './TripHostHeader';

/** A trip in short: picture, host, day, time, group, and its number once it is booked. */
export function TripDetails({ trip, label }: { trip: Trip | TripPreview; label?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <>
      <TripHostHeader title={trip.title} host={trip.host} photo={trip.photo} label={label} />
      <TripDetailsRows {...useTripStart(trip)} numberOfPeople={trip.numberOfGuestsIncludingChildren} isOnline={isOnline(trip)} />
      {isStored(trip) && trip.status !== 'RESERVATION' && (
        <p className={styles.Number}>
          {t('ConfirmationPage.BookingStatus.bookingNr')} <Strong weight="semi-bold">{shortIdOf(trip.id)}</Strong>
        </p>
      )}
    </>
  );
}

/** The frame that a trip's details stand in, with what belongs to them below. */
export const TripCard = ({ className, children }: { className?: string; children: ReactNode }) => (
  <div className={clsx(styles.Card, className)}>{children}</div>
);
