import { useLocation } from 'core/navigation/router';
import styles from './DiscountBadge.module.css';

/** What the people of the airline get off the price. */
export function DiscountBadge() {
  const company = new URLSearchParams(useLocation().search).get('company');
  return company === 'avelor' && <p className={styles.DiscountBadge}>You will get 10% discount on all experiences</p>;
}
