import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useUnreadMessages } from 'modules/inbox/use-unread-messages';
import { MenuToggle } from './MenuToggle';
import { NavbarLinks, NavbarMenuListItem } from './NavbarMenuListItem';

/** What somebody who is logged in comes back for. */
export default function LoggedInNavbarLinks({ isHost, isMobile }: { isHost: boolean; isMobile: boolean }) {
  const { t } = useTranslation();
  const unread = useUnreadMessages();
  return (
    <NavbarLinks>
      {isHost && !isMobile && (
        <NavbarMenuListItem text={t('Navbar.Buttons.agenda')} to={withCurrentLanguagePrefix('/host-agenda/')} />
      )}
      <NavbarMenuListItem text={t('Navbar.Buttons.bookings')} to={withCurrentLanguagePrefix('/schedule/')} />
      <NavbarMenuListItem
        text={t('Navbar.Buttons.messages')}
        to={withCurrentLanguagePrefix('/messages/')}
        notificationBubble={unread > 0 && t('Inbox.Contacts.unread', { count: unread })}
      />
      {!isHost && <NavbarMenuListItem text={t('Navbar.Buttons.favorites')} to={withCurrentLanguagePrefix('/favorites/')} />}
      <li>
        <MenuToggle />
      </li>
    </NavbarLinks>
  );
}
