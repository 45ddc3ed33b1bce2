/*
 * Draws the navbar's menu as one list whose rows depend on who is looking. The account decides
 * through its roles and through being there at all, while the isHost and isMobile flags come from
 * the caller and vary the rows further. Pressing a link row reports back through onClick, so that
 * the menu can be closed; the currency and language rows are given no such callback. Two rows
 * change the session through the hub's auth service: one returns to the real account, the other
 * logs out and then reloads the page.
 */
import { firstValueFrom } from 'rxjs';
import { tabStorage } from 'core/browser/device-storage';
import { APP_STORE_URL, PLAY_STORE_URL } from 'core/constants/build-values';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { AccountRoles } from 'modules/auth/account-roles';
import { useAccount } from 'modules/auth/use-account';
import { BecomeHostIcon } from 'modules/icons/components/BecomeHostIcon';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChatBubbleIcon } from 'modules/icons/components/ChatBubbleIcon';
import { ConsentIcon } from 'modules/icons/components/ConsentIcon';
import { DocumentIcon } from 'modules/icons/components/DocumentIcon';
import { DollarCircleIcon } from 'modules/icons/components/DollarCircleIcon';
import { FavoritesIcon } from 'modules/icons/components/FavoritesIcon';
import { HelpIcon } from 'modules/icons/components/HelpIcon';
import { LockIcon } from 'modules/icons/components/LockIcon';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { PhoneIcon } from 'modules/icons/components/PhoneIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { SignOutIcon } from 'modules/icons/components/SignOutIcon';
import { StarOutlineIcon } from 'modules/icons/components/StarOutlineIcon';
import type { IconProps } from 'modules/icons/Icon';
import { platformTests } from 'platform/device';
import { MenuItem, MenuLink, MenuPage } from './MenuItem';
import item from './MenuItem.module.css';
import styles from './NavbarMenuList.module.css';
import { NavbarCurrencySelect, NavbarLanguageSelect } from './NavbarListItemSelect';
import { VersionNumber } from './VersionNumber';

interface Props {
  /** A row was pressed: whoever opened the menu closes it. */
  onClick?: () => void;
  /**
   * Adds the messages and bookings rows for a logged-in account and is handed on to the version
   * number. The rows marked isMobileOnly do not get their answer from this flag.
   */
  isMobile?: boolean;
  /**
   * Separate from roles.isHost(), which goes by the account. This flag drops the Home row, sends
   * the profile row to the host's page and picks where signing out leads. With a host's account
   * and isHost false, the list holds the Home row as well as the agenda and finance rows.
   */
  isHost?: boolean;
}

/** The page is loaded anew once the session is over, so that nothing of it stays on screen. */
const signOut = () => void firstValueFrom(hub.authService.actions.logout()).then(() => window.location.reload());

/**
 * Takes the same props as the other icons, so that it can stand first in an icon triple such as
 * [AppTile, 24, 24]. The size goes to the mark inside; the tile around it is sized by its style
 * alone.
 */
const AppTile = ({ width, height }: IconProps) => (
  <span className={styles.AppTile}>
    <LogoMark width={width} height={height} color="white" />
  </span>
);

/**
 * Stands in an icon triple but ignores the width and height given there. It is hidden from screen
 * readers, which are left with the text of the row.
 */
const FlagSign = () => <span aria-hidden>⛳</span>;
const TestSign = () => <span aria-hidden>🆎</span>;

/** Everything that an account, or a visitor without one, can do. */
export default function NavbarMenuList({ onClick, isMobile = false, isHost = false }: Props) {
  const { t } = useTranslation();
  const { account, realAccountId } = useAccount();
  const here = useLocation();
  // Built for visitors too, when there is no account, so the role checks below are made without
  // asking first whether somebody is logged in.
  const roles = new AccountRoles(account);
  const isLoggedIn = !!account;
  // True while the account in use is not the real one, as when account.id is 7 and realAccountId
  // is 3. It brings up the row for switching back and hides one of the admin's rows. The login and
  // sign-up rows ask for more than a missing account: realAccountId has to be missing as well.
  const isSomeoneElse = isLoggedIn && account.id !== realAccountId;
  /** Hosts are sent to their own home unless the address says that they look around. */
  const asGuest = { pathname: '/', search: '?noHostRedirect', hash: here.hash, state: here.state };
  // Spread into the link rows so that each closes the menu. The plain anchors and the button call
  // onClick themselves and leave out the click event.
  const close = { onClick };

  const help = (
    <MenuPage {...close} url={settings.helpCenter} icon={[HelpIcon, 25, 25]}>
      {t('Navbar.Buttons.help')}
    </MenuPage>
  );

  // Two rows derive their values on the spot. The phone link drops the spaces, so "12 34 5"
  // becomes "tel:12345", while the text shows the number as it is set; the translation gets an
  // empty number because the span beside it draws the real one. The consent row passes on path and
  // query as the way back, such as "/s/rome/?a=1", without the hash.
  return (
    <ul className={styles.Menu}>
      {!isHost && (
        <MenuLink {...close} isMobileOnly to="/">
          {t('Navbar.Menu.Home')}
        </MenuLink>
      )}
      {roles.isHost() && (
        <>
          <MenuLink {...close} to="/host-agenda/" icon={[CalendarIcon, 20, 24]}>
            {t('Navbar.Buttons.myAgenda')}
          </MenuLink>
          <MenuLink {...close} to="/host/finance/" icon={[DollarCircleIcon, 24, 24]}>
            Finance information
          </MenuLink>
        </>
      )}
      <MenuItem isMobileOnly icon={[AppTile, 24, 24]}>
        <a
          className={item.MenuItemButton}
          href={platformTests.isAndroid() ? PLAY_STORE_URL : APP_STORE_URL}
          onClick={() => onClick?.()}
        >
          {t('Navbar.Buttons.downloadTheApp')}
        </a>
      </MenuItem>
      {!isLoggedIn && !realAccountId && (
        <>
          <MenuLink {...close} to="/login/" state={{ modal: true }}>
            {t('Forms.Buttons.Login')}
          </MenuLink>
          <MenuLink {...close} to={withCurrentLanguagePrefix('/signup/')} state={{ modal: true }}>
            {t('Forms.Buttons.signUp')}
          </MenuLink>
        </>
      )}
      {isSomeoneElse && (
        <MenuItem isHighlighted>
          <button
            type="button"
            className={item.MenuItemButton}
            onClick={() => {
              // The switch is asked for before the menu is closed, and nothing here waits for its
              // result.
              hub.authService.actions.becomeYourselfAgain();
              onClick?.();
            }}
          >
            Become yourself again
          </button>
        </MenuItem>
      )}
      {isLoggedIn &&
        (isHost ? (
          <MenuLink {...close} to="/host/profile/" icon={[ProfileIcon, 24, 24]}>
            {t('Navbar.Buttons.editMyProfile')}
          </MenuLink>
        ) : (
          <MenuPage {...close} url={UrlHelper.url('/manage/profile/')} icon={[ProfileIcon, 24, 24]}>
            {t('Navbar.Buttons.editMyProfile')}
          </MenuPage>
        ))}
      {isMobile && isLoggedIn && (
        <>
          <MenuLink {...close} to="/messages/" icon={[ChatBubbleIcon, 19, 18]}>
            {t('Navbar.Buttons.messages')}
          </MenuLink>
          <MenuLink {...close} to="/schedule/" icon={[CalendarIcon, 18, 23]}>
            {t('Navbar.Buttons.bookings')}
          </MenuLink>
        </>
      )}
      {roles.isHost() ? (
        <>
          <MenuLink {...close} to="/host/experiences/" icon={[DocumentIcon, 19, 24]}>
            {t('Navbar.Buttons.myOffers')}
          </MenuLink>
          {tabStorage.read('no-host-redirect') === null && (
            <MenuLink {...close} to={asGuest} icon={[SearchIcon, 22, 22]}>
              {t('Navbar.Buttons.Explore')}
            </MenuLink>
          )}
        </>
      ) : (
        <MenuLink {...close} to="/become-a-host/" icon={[BecomeHostIcon, 13, 27]}>
          {t('Navbar.Buttons.becomeAHost')}
        </MenuLink>
      )}
      {isLoggedIn && (
        <MenuLink {...close} to="/favorites/" icon={[FavoritesIcon, 22, 22]}>
          {t('Navbar.Buttons.favorites')}
        </MenuLink>
      )}
      {roles.isAmbassador() && help}
      {help}
      {roles.isAdmin() && (
        <>
          {!isSomeoneElse && (
            <MenuPage {...close} url="/5-days-of-christmas/" icon={[StarOutlineIcon, 24, 24]}>
              5 Days of Christmas
            </MenuPage>
          )}
          <MenuPage {...close} url="/admin/" icon={[PencilIcon, 24, 24]}>
            Admin
          </MenuPage>
        </>
      )}
      <MenuItem icon={[PhoneIcon, 18, 30]}>
        <a className={item.MenuItemButton} href={`tel:${settings.customerPhone.replaceAll(' ', '')}`} onClick={() => onClick?.()}>
          {t('Navbar.Buttons.callUs', { phoneNumber: '' })} <span className={styles.PhoneNumber}>{settings.customerPhone}</span>
        </a>
      </MenuItem>
      <NavbarCurrencySelect />
      <NavbarLanguageSelect />
      {isLoggedIn && (
        <MenuLink {...close} to="/password/" icon={[LockIcon, 19, 23]}>
          {t('Navbar.Buttons.changePassword')}
        </MenuLink>
      )}
      <MenuLink
        {...close}
        to="/consent/"
        state={{ openSettings: true, returnUrl: here.pathname + here.search }}
        icon={[ConsentIcon, 24, 24]}
      >
        {t('Navbar.Buttons.consents')}
      </MenuLink>
      {roles.isAdmin() && (
        <>
          <MenuLink {...close} to="/feature-flags/" icon={[FlagSign, 24, 24]}>
            Feature flags
          </MenuLink>
          <MenuLink {...close} to="/ab-tests/" icon={[TestSign, 24, 24]}>
            AB tests
          </MenuLink>
        </>
      )}
      {isLoggedIn && (
        <MenuLink
          to={isHost ? asGuest : '/'}
          icon={[SignOutIcon, 21, 22]}
          onClick={() => {
            // Logging out is only started here; the menu closes at once and the reload follows
            // when the logout has emitted its first value. If it fails or emits nothing, the
            // promise rejects and there is no reload. This row sets its own onClick instead of
            // spreading the shared one, which would close the menu without ending the session.
            signOut();
            onClick?.();
          }}
        >
          {t('Navbar.Buttons.signOut')}
        </MenuLink>
      )}
      <li>
        <VersionNumber hasContent isMobile={isMobile} />
      </li>
    </ul>
  );
}
