import { Analytics } from 'core/analytics/analytics';
import styles from './Details.module.css';

/** Calls a guest. */
export const PhoneLink = ({ phone }: { phone?: string }) =>
  phone && (
    <a
      href={`tel:${phone.replace(/[^+\d]/g, '')}`}
      className={styles.Phone}
      onClick={() => Analytics.track('Booking environment', 'Call', 'Guest')}
    >
      {phone}
    </a>
  );
