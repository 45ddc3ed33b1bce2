import { useEffect, useState } from 'react';
import { hub } from 'core/hub';
import { UrlHelper } from 'core/navigation/external-pages';
import type { Account } from 'core/records/account';
import { useAccount } from 'modules/auth/use-account';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './AccountCard.module.css';

/** The account of the person who logged in, whichever one is in use. */
function useRealAccount() {
  const [account, setAccount] = useState<Account>();
  useEffect(() => {
    const subscription = hub.realAccount$.subscribe((state) => setAccount(state.account ?? undefined));
    return () => subscription.unsubscribe();
  }, []);
  return account;
}

const Who = ({ account: { photo, firstName, email }, size }: { account: Account; size: number }) => (
  <>
    <Avatar size={size} url={photo} />
    <span className={styles.Name}>
      <b>{firstName}</b>
      {email}
    </span>
  </>
);

/** Who is logged in, with the way to what guests see of them. Somebody who acts as a host finds the way back above. */
export function AccountCard() {
  const real = useRealAccount();
  const account = useAccount().account ?? real;
  if (!real || !account) return null;
  return (
    <div className={styles.AccountCard}>
      {real.id !== account.id && (
        <button type="button" className={styles.Row} onClick={() => hub.authService.actions.becomeYourselfAgain()}>
          <Who account={real} size={32} />
        </button>
      )}
      <ExternalLink elementType="a" url={UrlHelper.url(`/host/${account.pretty_url}/`)} className={styles.Row}>
        <Who account={account} size={64} />
      </ExternalLink>
    </div>
  );
}
