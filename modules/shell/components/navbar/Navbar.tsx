/*
 * Puts together the top bar: a logo or partner's bar, the search if asked for, the links on the
 * right and an optional second bar below. The account decides most of it, so the main row stays
 * empty until the account has loaded or failed to. The parts that not every visitor needs are lazy
 * and share one Suspense, which means that the logo waits along with them. The second bar lies
 * outside and doesn't wait.
 */
import clsx from 'clsx';
import { Suspense, lazy, useEffect } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useLocation } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import type { PageRouteFlags } from 'modules/shell/page-route-flags';
import { platformTests } from 'platform/device';
import { getCobranding } from './cobranding';
import { LoggedOutNavbar } from './LoggedOutNavbar';
import styles from './Navbar.module.css';
import { NavbarLogo } from './NavbarLogo';
import { NavbarSearch } from './NavbarSearch';
import { SubNavbarSwitch } from './SubNavbarSwitch';

/**
 * Has a name because the effect below calls it ahead of time, while the other two chunks are
 * fetched when they are first drawn.
 */
const loadLinks = () => importWithRetry(() => import('./LoggedInNavbarLinks'));
const LoggedInNavbarLinks = lazy(loadLinks);
const OnlineExperiencesLinks = lazy(() => importWithRetry(() => import('./OnlineExperiencesLinks')));
const PartnerLogoBar = lazy(() => importWithRetry(() => import('./PartnerLogoBar')));

export interface NavbarProps extends Pick<PageRouteFlags, 'nonFixedNavbar' | 'subNavbar' | 'navbarLinks'> {
  transparent: boolean;
  showSearch?: boolean;
}

/** The way home, the search, and the account. The phone's own navigation takes the place of the menus in the app. */
export function Navbar({ transparent, showSearch, nonFixedNavbar, subNavbar, navbarLinks }: NavbarProps) {
  // After a failure the logo and the search still show, but neither the account's links nor the
  // login, as it isn't known which would be right.
  const { account, loading, hasFailed } = useAccount();
  const isMobile = useIsMobile();
  const { search } = useLocation();
  const isHost = !!account?.is_host;
  // Phones keep the ordinary logo, which for guests is also the button of the menu.
  const partner = isMobile ? undefined : getCobranding(search, account);
  // A page's own links win on phones for everybody. In wide windows they show only without an
  // account, so somebody logged in keeps the usual links.
  const hasOwnLinks = !!navbarLinks && (isMobile || !account);
  /** The online experiences begin on a light ground. */
  const isOnPicture = transparent && !navbarLinks;
  // Fetched beside the account itself, so that both are there at once.
  useEffect(() => {
    // A token suggests that an account will follow, so its links are fetched without waiting for
    // it. Otherwise the fetch would begin only after the account had arrived, and the whole row
    // would stay blank for longer.
    if (window.tdAuthToken) void loadLinks();
  }, []);
  // Applies to the account's or the visitor's links, not to a page's own. A guest on a phone gets
  // none, as the logo holds the menu there; a host on a phone does.
  const hasLinks = (!isMobile || isHost) && !hasFailed && platformTests.isWebBuild();

  return (
    <nav
      className={clsx(
        styles.Navbar,
        nonFixedNavbar && styles.NavbarNonFixed,
        transparent && (isOnPicture ? styles.Transparent : styles.Clear),
      )}
    >
      <div className={styles.mainNavbarContainer}>
        {(!loading || hasFailed) && (
          <Suspense fallback={null}>
            {partner ? <PartnerLogoBar {...partner} /> : <NavbarLogo transparent={isOnPicture} {...{ isMobile, isHost }} />}
            {showSearch && <NavbarSearch {...{ isHost, isMobile }} />}
            {(hasOwnLinks || hasLinks) && (
              <div className={styles.navbarRightContent}>
                {hasOwnLinks && <OnlineExperiencesLinks isMobile={isMobile} />}
                {!hasOwnLinks && (account ? <LoggedInNavbarLinks {...{ isHost, isMobile }} /> : <LoggedOutNavbar />)}
              </div>
            )}
          </Suspense>
        )}
      </div>
      {subNavbar && <SubNavbarSwitch type={subNavbar} transparent={transparent} />}
    </nav>
  );
}
