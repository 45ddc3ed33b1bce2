/*
 * Draws the menu page: the account card, a way to join for those without an account, and a list of
 * links that depends on the reader's roles. `MoreMenuPage` decides between waiting, failure and
 * the full page, and `MoreMenuList` decides line by line what to show. Both read the account
 * through `useAccount`, so nothing is handed from one to the other.
 */
import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import { useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { AccountRoles } from 'modules/auth/account-roles';
import { LoginSignUp } from 'modules/auth/components/LoginSignUp';
import { refreshAccount } from 'modules/auth/refresh-account';
import { useAccount } from 'modules/auth/use-account';
import { BecomeHostIcon } from 'modules/icons/components/BecomeHostIcon';
import { ConsentIcon } from 'modules/icons/components/ConsentIcon';
import { DocumentIcon } from 'modules/icons/components/DocumentIcon';
import { DollarCircleIcon } from 'modules/icons/components/DollarCircleIcon';
import { FavoritesIcon } from 'modules/icons/components/FavoritesIcon';
import { HelpIcon } from 'modules/icons/components/HelpIcon';
import { LockIcon } from 'modules/icons/components/LockIcon';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { SignOutIcon } from 'modules/icons/components/SignOutIcon';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { AccountCard } from '../components/more-menu/AccountCard';
import { HostsToActAs } from '../components/more-menu/HostsToActAs';
import { MenuItem, MenuLink, MenuPage } from '../components/navbar/MenuItem';
import item from '../components/navbar/MenuItem.module.css';
import { NavbarCurrencySelect, NavbarLanguageSelect } from '../components/navbar/NavbarListItemSelect';
import { VersionNumber } from '../components/navbar/VersionNumber';
import styles from './MoreMenuPage.module.css';

/**
 * A component like the drawn icons, so that it fits the same `icon` triple, though it takes no
 * props and so ignores any size. It is hidden from screen readers because the link's own text says
 * enough.
 */
const FlagSign = () => <span aria-hidden>⛳</span>;
const TestSign = () => <span aria-hidden>🆎</span>;
/**
 * `ConsentPage` reads `openSettings` to begin with its list open. The consent link adds a
 * `returnUrl` to a copy, and the privacy link passes this object as it is.
 */
const WITH_SETTINGS = { openSettings: true };

/** The app's menu: who somebody is, what else there is, and how the program speaks and counts. */
export default function MoreMenuPage() {
  const { t } = useTranslation();
  // After a failure the page is drawn with a retry above the menu, so the lines that need no
  // account stay within reach. If loading has ended without an account as well, the section for
  // joining stands below the retry.
  const { account, loading, hasFailed } = useAccount();
  // Runs once for each mount, also while the loading view is shown. It has to stay above the early
  // return, since React needs the same hooks in the same order on every render.
  useEffect(() => void window.scrollTo(0, 0), []);
  // `hasFailed` is part of the test so that a retry, which may set `loading` again, doesn't
  // replace the menu with the loading view.
  if (loading && !hasFailed) return <PageLoading />; // most lines depend on who reads them
  return (
    <Page column="narrow" className={styles.MoreMenuPage}>
      <AccountCard />
      {hasFailed && <LoadFailed retry={() => void refreshAccount()} />}
      {!account && !loading && (
        <section className={styles.Join}>
          <h1 className={styles.Title}>{t('Navbar.Buttons.joinTavendiNow')}</h1>
          <LoginSignUp options={{ firstname: true, lastname: true }} />
        </section>
      )}
      <MoreMenuList />
      <VersionNumber hasContent isMobile />
    </Page>
  );
}

/**
 * Without an account there remain favorites, help, currency, language, consents and the privacy
 * policy. The other lines depend on a role, on having an account, or on both: somebody with an
 * account who is no host gets the link for becoming one, while a host gets offers, exploring and
 * finance instead.
 */
function MoreMenuList() {
  const { t } = useTranslation();
  const { account } = useAccount();
  // Used by two links. Exploring keeps the hash and state of this location and replaces only path
  // and search. Consent builds its way back from path and search, so from `/more/?a=1#top` the
  // visitor returns to `/more/?a=1`.
  const here = useLocation();
  // Made even when there is no account, and most role checks below run without testing for one
  // first, so `AccountRoles` must be able to answer for nobody.
  const roles = new AccountRoles(account);
  // For the lines drawn with `MenuPage`, which take a full `url`. `MenuLink` takes a path for the
  // router instead, and the help center's address comes from the settings and skips this step.
  const page = (path: string) => UrlHelper.url(path);
  return (
    <ul className={styles.List}>
      {account && (
        <MenuPage url={page(roles.isHost() ? '/host/profile/' : '/manage/profile/')} icon={[ProfileIcon, 24, 24]}>
          {t('Navbar.Buttons.editMyProfile')}
        </MenuPage>
      )}
      {roles.isHost() && (
        <>
          <MenuPage url={page('/dashboard/listings/')} icon={[DocumentIcon, 19, 24]}>
            {t('Navbar.Buttons.myOffers')}
          </MenuPage>
          <MenuLink to={{ ...here, pathname: '/', search: '?noHostRedirect' }} icon={[SearchIcon, 22, 22]}>
            {t('Navbar.Buttons.Explore')}
          </MenuLink>
          <MenuPage url={page('/host/finance')} icon={[DollarCircleIcon, 24, 24]}>
            Finance information
          </MenuPage>
        </>
      )}
      {roles.isOrganizer() && account?.puppets && <HostsToActAs puppets={account.puppets} />}
      <MenuLink to="/favorites/" icon={[FavoritesIcon, 22, 22]}>
        {t('Navbar.Buttons.favorites')}
      </MenuLink>
      {roles.isAmbassador() && (
        <MenuPage url={page('/dashboard/hosts/')} icon={[PencilIcon, 24, 24]}>
          {t('Navbar.Buttons.myAssignments')}
        </MenuPage>
      )}
      <MenuPage url={settings.helpCenter} icon={[HelpIcon, 25, 25]}>
        {t('Navbar.Buttons.help')}
      </MenuPage>
      {roles.isAdmin() && (
        <MenuPage url={page('/admin/')} icon={[PencilIcon, 24, 24]}>
          Admin
        </MenuPage>
      )}
      <NavbarCurrencySelect write={(code, symbol) => `${code} - (${symbol})`} />
      <NavbarLanguageSelect write={(code, name) => `${name} - (${code})`} />
      {account && !roles.isHost() && (
        <MenuPage url={page('/become-a-host/')} icon={[BecomeHostIcon, 13, 27]}>
          {t('Navbar.Buttons.becomeAHost')}
        </MenuPage>
      )}
      {account && !account.hasFacebook && (
        <MenuLink to="/password/" icon={[LockIcon, 19, 23]}>
          {t('Navbar.Buttons.changePassword')}
        </MenuLink>
      )}
      {roles.isAdmin() && (
        <>
          <MenuLink to="/feature-flags/" icon={[FlagSign, 24, 24]}>
            Feature flags
          </MenuLink>
          <MenuLink to="/ab-tests/" icon={[TestSign, 24, 24]}>
            AB tests
          </MenuLink>
        </>
      )}
      <MenuLink to="/consent/" state={{ ...WITH_SETTINGS, returnUrl: here.pathname + here.search }} icon={[ConsentIcon, 24, 24]}>
        {t('Navbar.Buttons.consents')}
      </MenuLink>
      <MenuLink to="/info/privacy-policy/" state={WITH_SETTINGS} icon={[ConsentIcon, 24, 24]}>
        {t('Footer.Links.privacyPolicy')}
      </MenuLink>
      {account && (
        <MenuItem icon={[SignOutIcon, 21, 22]}>
          <button type="button" className={item.MenuItemButton} onClick={() => void hub.authService.actions.logout()}>
            {t('Navbar.Buttons.signOut')}
          </button>
        </MenuItem>
      )}
    </ul>
  );
}
