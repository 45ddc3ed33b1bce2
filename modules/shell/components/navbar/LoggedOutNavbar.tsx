/*
 * Draws the links for a visitor without an account: becoming a host, language and currency, login
 * and signup.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useLocation } from 'core/navigation/router';
import { LanguageCurrencyPopover } from './LanguageCurrencyPopover';
import { NavbarLinks, NavbarListItemButton, NavbarMenuListItem } from './NavbarMenuListItem';

/** The ways in, which lead back to where the visitor is. */
export function LoggedOutNavbar() {
  const { t } = useTranslation();
  const { pathname, search } = useLocation();
  // Travels with the navigation to login and signup, not in their addresses. Path and query are
  // kept as two fields, so both are needed to rebuild where the visitor was, such as a search with
  // its filters.
  const state = { modal: true, returnPath: pathname, returnQuery: search };
  return (
    <NavbarLinks data-test-id="LoggedOutNavbar">
      <NavbarMenuListItem externalLink text={t('Navbar.Buttons.becomeAHost')} to={withCurrentLanguagePrefix('/become-a-host/')} />
      <li>
        <LanguageCurrencyPopover />
      </li>
      <NavbarMenuListItem
        text={t('Forms.Buttons.Login')}
        to={withCurrentLanguagePrefix('/login/')}
        state={state}
        data-test-id="Login"
      />
      <NavbarListItemButton text={t('Forms.Buttons.signUp')} to={withCurrentLanguagePrefix('/signup/')} state={state} />
    </NavbarLinks>
  );
}
