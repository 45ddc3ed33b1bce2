/*
 * Draws empty rows while a list has nothing to show yet, with a taller or otherwise different
 * style for bookings. The status role and label tell screen readers that something is loading.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './ListSkeleton.module.css';

/**
 * The numbers serve only as keys; their count sets the number of rows.
 */
const ROWS = [1, 2, 3, 4, 5, 6];

/** Holds the room of a list's first rows. */
export function ListSkeleton({ of }: { of: 'contacts' | 'bookings' }) {
  const { t } = useTranslation();
  return (
    <div role="status" aria-label={t('Common.Loading.loading', undefined, 'Loading...')} className={styles.Skeleton}>
      {ROWS.map((row) => (
        <div key={row} className={clsx(styles.Row, of === 'bookings' && styles.Booking)}>
          <i className={styles.Picture} />
          <i className={styles.Line} />
          <i className={styles.Line} />
          <i className={styles.Line} />
        </div>
      ))}
    </div>
  );
}
