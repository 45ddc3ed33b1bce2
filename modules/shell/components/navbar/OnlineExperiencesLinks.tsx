/*
 * Lists the information pages of the online experiences and, on wide layouts, the links for
 * logging in and signing up. The addresses get the current language prefix, and the two account
 * links carry the present address along in their state.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useLocation } from 'core/navigation/router';
import { NavbarLinks, NavbarListItemButton, NavbarMenuListItem } from './NavbarMenuListItem';

/**
 * Pairs of link text and path segment. The segment also serves as the React key, so it must stay
 * unique; "faq" leads to "/online/faq/" behind the language prefix.
 */
const PAGES = [
  ['How it works', 'how-it-works'],
  ['F.A.Q.', 'faq'],
  ['Help', 'help'],
] as const;

/** What visitors of the online experiences want to know, and the ways in. On a phone the latter are in the menu. */
export default function OnlineExperiencesLinks({ isMobile }: { isMobile: boolean }) {
  const { t } = useTranslation();
  const { pathname, search } = useLocation();
  // Path and query are kept apart: "/online/faq/?a=1" gives "/online/faq/" and "?a=1". The hash is
  // not kept.
  const state = { modal: true, returnPath: pathname, returnQuery: search };
  return (
    <NavbarLinks data-test-id="OnlineExperiencesLinks">
      {PAGES.map(([text, page]) => (
        <NavbarMenuListItem key={page} text={text} to={withCurrentLanguagePrefix(`/online/${page}/`)} />
      ))}
      {!isMobile && (
        <>
          <NavbarMenuListItem
            text={t('Forms.Buttons.Login')}
            to={withCurrentLanguagePrefix('/login/')}
            state={state}
            data-test-id="Login"
          />
          <NavbarListItemButton text={t('Forms.Buttons.signUp')} to={withCurrentLanguagePrefix('/signup/')} state={state} />
        </>
      )}
    </NavbarLinks>
  );
}
