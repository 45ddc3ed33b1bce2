import clsx from 'clsx';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/Link';
import styles from './PageNavbar.module.css';

interface Props {
  isTransparent?: boolean;
  isFixed?: boolean;
}

/** The way home, into the account and out of it. */
export function PageNavbar({ isTransparent, isFixed }: Props) {
  const { t } = useTranslation();
  const { account, realAccountId, loading } = useAccount();
  const actions = hub.authService.actions;
  const isSomebodyElse = !!account && account.id !== realAccountId;
  return (
    <nav className={clsx(styles.Navbar, isFixed && styles.Fixed, isTransparent && styles.Transparent)}>
      <Link to="/" className={styles.Logo}>
        tavendi
      </Link>
      {!loading && !account && (
        <Link to="/login/" state={{ modal: true }} className={styles.Link}>
          {t('Forms.Buttons.Login')}
        </Link>
      )}
      {account && (
        <>
          <span className={styles.Name} data-test-id="AccountName">
            {account.firstName}
          </span>
          {account.puppets?.map(({ id, firstName }) => (
            <button key={id} className={styles.Link} onClick={() => actions.becomePuppet(id)}>
              Act as {firstName}
            </button>
          ))}
          {isSomebodyElse && (
            <button className={styles.Link} onClick={() => actions.becomeYourselfAgain()}>
              Back to my account
            </button>
          )}
          <button className={styles.Link} onClick={() => actions.logout()}>
            {t('Navbar.Buttons.signOut')}
          </button>
        </>
      )}
    </nav>
  );
}
