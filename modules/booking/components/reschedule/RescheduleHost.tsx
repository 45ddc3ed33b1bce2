import type { Booking } from 'core/records/booking';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './Reschedule.module.css';

/** The face that goes with news about a date. */
export const RescheduleHost = ({ trip: { host } }: { trip: Pick<Booking, 'host'> }) => (
  <div className={styles.Host}>
    <Avatar size={80} url={host.photo} />
    {host.firstName}
  </div>
);
