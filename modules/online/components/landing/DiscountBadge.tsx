import { useQueryValues } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import styles from './DiscountBadge.module.css';

/** What the people of the airline get off the price. The backend knows them by their account, and nobody else. */
export function DiscountBadge() {
  const company = useQueryValues().get('company');
  const { account } = useAccount();
  const isKnown = account?.company?.title?.toLowerCase() === 'avelor';
  return company === 'avelor' && isKnown && <p className={styles.DiscountBadge}>You will get 10% discount on all experiences</p>;
}
