/*
 * Draws the bar at the top of a page: the link home, then either the links that the page supplies
 * or those of the account, and below them an optional second bar. The account links follow
 * `useAccount`, and their buttons call the actions of the auth service.
 */
import clsx from 'clsx';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/buttons/Link';
import type { PageRouteFlags } from '../page-route-flags';
import { NavbarSpacer } from './NavbarSpacer';
import styles from './PageNavbar.module.css';
import { SubNavbarSwitch } from './SubNavbar';

type Props = Pick<PageRouteFlags, 'transparentNavbar' | 'nonFixedNavbar' | 'subNavbar' | 'renderNavbarLinks'>;

/** The way home, into the account and out of it. */
export function PageNavbar({ transparentNavbar = false, nonFixedNavbar = false, subNavbar, renderNavbarLinks }: Props) {
  // The two flags are independent and can both add their class. The spacer below is drawn when
  // neither is set; a transparent bar gets none and so lies over the content.
  const look = clsx(styles.Navbar, nonFixedNavbar && styles.NavbarNonFixed, transparentNavbar && styles.Transparent);
  return (
    <>
      {!transparentNavbar && !nonFixedNavbar && <NavbarSpacer subNavbar={subNavbar} />}
      <nav className={look}>
        <div className={styles.Bar}>
          <Link to="/" className={styles.Logo}>
            tavendi
          </Link>
          {renderNavbarLinks ? renderNavbarLinks(transparentNavbar) : <AccountLinks />}
        </div>
        {subNavbar && <SubNavbarSwitch type={subNavbar} transparent={transparentNavbar} />}
      </nav>
    </>
  );
}

/**
 * Used when the page brings no links of its own. Shows a login link to visitors, and to an account
 * its name, its puppets and the way out.
 */
function AccountLinks() {
  const { t } = useTranslation();
  const { account, realAccountId, loading } = useAccount();
  const actions = hub.authService.actions;
  // While acting as a puppet, `account` is the puppet and `realAccountId` still names the person
  // behind it, so the two ids differ.
  const isSomebodyElse = !!account && account.id !== realAccountId;
  // Comes before the test for an account, or people who are logged in would see the login link
  // while their account loads.
  if (loading) return null;
  if (!account) {
    return (
      <Link to="/login/" state={{ modal: true }} className={styles.Link}>
        {t('Forms.Buttons.Login')}
      </Link>
    );
  }
  return (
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
  );
}
