import { useQueryValues } from 'core/navigation/router';
import styles from './DiscountBadge.module.css';

/** What the people of the airline get off the price. The backend gives it; here the address alone counts. */
export function DiscountBadge() {
  const company = useQueryValues().get('company');
  return company === 'avelor' && <p className={styles.DiscountBadge}>You will get 10% discount on all experiences</p>;
}
