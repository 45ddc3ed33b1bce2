import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { PayoutAccountPage } from '../components/payout/PayoutAccountPage';
import { PayoutAccountsOverview } from '../components/payout/PayoutAccountsOverview';

/** Where a host's money goes: all accounts, a new one at `new-method/`, or the one whose id the address names. */
export default function PayoutMethodsPage() {
  const [, , name] = wordsOf(useLocation().pathname);
  return (
    <>
      {name ? (
        <PayoutAccountPage key={name} id={name === 'new-method' ? undefined : name} />
      ) : (
        <>
          <AppTopBar above="/host/finance/" />
          <PayoutAccountsOverview />
        </>
      )}
      <PushDown />
    </>
  );
}
