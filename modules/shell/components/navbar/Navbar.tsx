import clsx from 'clsx';
import { Suspense, lazy, useEffect } from 'react';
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

const loadLinks = () => import('./LoggedInNavbarLinks');
const LoggedInNavbarLinks = lazy(loadLinks);
const PartnerLogoBar = lazy(() => import('./PartnerLogoBar'));

export interface NavbarProps extends Pick<PageRouteFlags, 'nonFixedNavbar' | 'subNavbar' | 'renderNavbarLinks'> {
  transparent: boolean;
  showSearch?: boolean;
}

/** The way home, the search, and the account. The phone's own navigation takes the place of the menus in the app. */
export function Navbar({ transparent, showSearch, nonFixedNavbar, subNavbar, renderNavbarLinks }: NavbarProps) {
  const { account, loading } = useAccount();
  const isMobile = useIsMobile();
  const { search } = useLocation();
  const isHost = !!account?.is_host;
  const partner = isMobile ? undefined : getCobranding(search, account);
  // Fetched beside the account itself, so that both are there at once.
  useEffect(() => {
    if (window.tdAuthToken) void loadLinks();
  }, []);
  const hasLinks = (!isMobile || isHost) && platformTests.isWebBuild();

  return (
    <nav className={clsx(styles.Navbar, nonFixedNavbar && styles.NavbarNonFixed, transparent && styles.Transparent)}>
      <div className={styles.mainNavbarContainer}>
        {!loading && (
          <Suspense fallback={null}>
            {partner ? <PartnerLogoBar {...partner} /> : <NavbarLogo {...{ transparent, isMobile, isHost }} />}
            {showSearch && <NavbarSearch {...{ isHost, isMobile }} />}
            {renderNavbarLinks?.(transparent)}
            {!renderNavbarLinks && hasLinks && (
              <div className={styles.navbarRightContent}>
                {account ? <LoggedInNavbarLinks {...{ isHost, isMobile }} /> : <LoggedOutNavbar />}
              </div>
            )}
          </Suspense>
        )}
      </div>
      {subNavbar && <SubNavbarSwitch type={subNavbar} transparent={transparent} />}
    </nav>
  );
}
