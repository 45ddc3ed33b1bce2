/*
 * Draws the navbar's links for an account, with the menu button at the end. Hosts get the agenda
 * in wide windows, guests get their favorites instead, and bookings and messages are there for
 * both. Addresses are given the current language at each drawing.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { MenuToggle } from './MenuToggle';
import { NavbarLinks, NavbarMenuListItem } from './NavbarMenuListItem';

/**
 * Loaded apart and wrapped in a Suspense of its own, so that the links show at once. Without that
 * inner boundary, waiting for the dot would blank everything up to the next Suspense above.
 */
const UnreadDot = lazy(() => importWithRetry(() => import('modules/inbox/components/UnreadDot')));

/** What somebody who is logged in comes back for. */
export default function LoggedInNavbarLinks({ isHost, isMobile }: { isHost: boolean; isMobile: boolean }) {
  const { t } = useTranslation();
  return (
    <NavbarLinks>
      {isHost && !isMobile && (
        <NavbarMenuListItem text={t('Navbar.Buttons.agenda')} to={withCurrentLanguagePrefix('/host-agenda/')} />
      )}
      <NavbarMenuListItem text={t('Navbar.Buttons.bookings')} to={withCurrentLanguagePrefix('/schedule/')} />
      <NavbarMenuListItem
        text={t('Navbar.Buttons.messages')}
        to={withCurrentLanguagePrefix('/messages/')}
        notificationBubble={
          <Suspense fallback={null}>
            <UnreadDot />
          </Suspense>
        }
      />
      {!isHost && <NavbarMenuListItem text={t('Navbar.Buttons.favorites')} to={withCurrentLanguagePrefix('/favorites/')} />}
      <li>
        <MenuToggle />
      </li>
    </NavbarLinks>
  );
}
