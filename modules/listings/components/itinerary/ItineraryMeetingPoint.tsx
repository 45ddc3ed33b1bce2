/*
 * Shows where a tour begins, in one of two ways. With guest pickup that fact replaces the
 * description, the exact spot and the map; otherwise the texts are shown, and the map joins them
 * when the point has its coordinates.
 */
import type { Itinerary } from 'core/records/itinerary';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { Map } from 'modules/maps/components/Map';
import styles from './ItineraryMeetingPoint.module.css';

/**
 * The pickup flag lives in the details, not in the meeting point, so callers pass it separately.
 */
type Props = Itinerary['meetingPoint'] & Pick<Itinerary['details'], 'guestPickup'>;

/** Where the host meets the guests. */
export const ItineraryMeetingPoint = ({ geoPoint, description, exactSpot, guestPickup }: Props) => (
  <section>
    <h2>Meeting point</h2>
    {guestPickup ? (
      <p>Guest pickup</p>
    ) : (
      <>
        <p>
          <MarkerIcon width={12} height={16} className={styles.Icon} /> {description}
          <br />
          {exactSpot}
        </p>
        {!!geoPoint?.lat && !!geoPoint.lng && (
          <div className={styles.Map}>
            <Map location={{ lat: geoPoint.lat, lng: geoPoint.lng }} />
          </div>
        )}
      </>
    )}
  </section>
);
