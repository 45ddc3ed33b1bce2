/*
 * Shows the meeting point in words and on a small map. Both buttons share one handler, so they
 * open the same spot. The map itself is just a picture: it is inert, and a button next to it takes
 * the press.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { Map } from 'modules/maps/components/Map';
import { openInExternalMaps } from 'platform/maps-app';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';

/** Where the guest and the host find each other. Both the words and the map open the device's own maps. */
export function MeetingPoint({ booking }: { booking: Booking }) {
  const { t, rich } = useTranslation();
  const { meeting_point, trip_details, location } = booking;
  const { meetOption, exactSpot, address } = trip_details;
  // The address of the trip goes first, and the location of the booking stands in when that has no
  // coordinates.
  const { lat, lon } = address?.location ?? location.location;
  const open = () => openInExternalMaps(lat, lon);
  // An element and not a string, so the translated pick-up sentence can hold the button in its
  // middle.
  const place = (
    <button type="button" onClick={open}>
      {meeting_point}
    </button>
  );
  // Without any option the booking is treated as a pick-up.
  const isPickUp = !meetOption || meetOption === 'guest-pickup';
  return (
    <DetailsBlock title={t('BookingDetails.Meeting.title')}>
      <p className={styles.Place}>
        <MarkerIcon width={17} height={20} />
        <span>
          {isPickUp ? rich('BookingDetails.Meeting.pickUp', { location: place }) : place}
          {exactSpot && `, ${exactSpot}`}
        </span>
      </p>
      <div className={styles.Map}>
        <div inert>
          <Map draggable={false} location={{ lat, lng: lon }} />
        </div>
        <button type="button" aria-label={t('BookingDetails.Meeting.openMap')} onClick={open} />
      </div>
    </DetailsBlock>
  );
}
