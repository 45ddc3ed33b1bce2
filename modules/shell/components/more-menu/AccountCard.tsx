import { hub } from 'core/hub';
import { UrlHelper } from 'core/navigation/external-pages';
import type { Account } from 'core/records/account';
import { useStream } from 'core/streams/use-stream';
import type { AccountState } from 'modules/auth/account-state';
import { useAccount } from 'modules/auth/use-account';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './AccountCard.module.css';

interface WhoProps {
  account: Account;
  size: number;
  /** The page has no other heading than the name. */
  name?: 'b' | 'h1';
}

const Who = ({ account: { photo, firstName, email }, size, name: Name = 'b' }: WhoProps) => (
  <>
    <Avatar size={size} url={photo} />
    <span className={styles.Name}>
      <Name>{firstName}</Name>
      {email}
    </span>
  </>
);

/** Who is logged in, with the way to what guests see of a host. Somebody who acts as a host finds the way back above. */
export function AccountCard() {
  // After a logout it keeps its last value.
  const { account: real } = useStream<AccountState>(() => hub.realAccount$, { loading: true });
  const { account, realAccountId } = useAccount();
  if (!account) return null;
  return (
    <div className={styles.AccountCard}>
      {real && realAccountId !== account.id && (
        <button type="button" className={styles.Row} onClick={() => hub.authService.actions.becomeYourselfAgain()}>
          <Who account={real} size={32} />
        </button>
      )}
      {account.pretty_url ? (
        <ExternalLink elementType="a" url={UrlHelper.url(`/host/${account.pretty_url}/`)} className={styles.Row}>
          <Who account={account} size={64} name="h1" />
        </ExternalLink>
      ) : (
        <div className={styles.Row}>
          <Who account={account} size={64} name="h1" />
        </div>
      )}
    </div>
  );
}
