/*
 * Leads a host to the finance pages, and warns above that link when the host has no payout
 * account.
 */
import { usePayoutAccounts } from 'modules/finance/use-payouts';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Box } from './Box';
import { BoxLink } from './BoxLink';
import styles from './HomeCards.module.css';

/** Whether a host can be paid, and the way to all about money. */
export function FinancialOverviewCard() {
  // Until the accounts are there, accounts is undefined and the comparison with 0 fails. The
  // warning thus needs an answer that is really empty, and does not flash up while loading.
  const { data: accounts } = usePayoutAccounts();
  return (
    <Box title="Your financial overview">
      {accounts?.length === 0 && (
        <p className={styles.Warning}>
          <WarningIcon width={18} height={17} />
          <span>
            Whoops, you have not added a payout method yet! <Link to="/host/payout/">Add a payout method</Link>
          </span>
        </p>
      )}
      <p>Manage your payout method(s) and access your invoices and credit notes.</p>
      <BoxLink to="/host/finance/">Go to finance overview</BoxLink>
    </Box>
  );
}
