/*
 * Draws the bar above the inbox, with a heading and two links of which one is marked as chosen.
 * The choice is kept in the address and not in state: bookings read it from the query, messages
 * from the path. Following a link therefore changes the marking, and a reload or a shared address
 * keeps it.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { SubNavbar } from 'modules/page/components/SubNavbar';
import styles from 'modules/page/components/SubNavbar.module.css';
import { Link } from 'modules/ui/components/buttons/Link';

/**
 * The class marks the choice for the eye, aria-current for screen readers. With undefined React
 * leaves the attribute out altogether.
 */
function Choice({ to, isSelected, children }: { to: string; isSelected: boolean; children: ReactNode }) {
  const className = clsx(styles.FilterLink, isSelected && styles.FilterLinkHasValue);
  return (
    <Link to={to} className={className} aria-current={isSelected ? 'page' : undefined}>
      {children}
    </Link>
  );
}

function BookingsSubnavbar() {
  const { t } = useTranslation();
  // Upcoming is the default: a bare /schedule/ without a query marks it just as previous=false
  // does. Only the text previous=true turns the choice round.
  const isPrevious = useLocation().search.includes('previous=true');
  return (
    <SubNavbar transparent={false}>
      <h2 className={styles.Heading}>{t('Navbar.Buttons.bookings', {}, 'Bookings')}</h2>
      <Choice to="/schedule/?previous=false" isSelected={!isPrevious}>
        {t('UserEnvironment.Common.upcoming', {}, 'Upcoming')}
      </Choice>
      <Choice to="/schedule/?previous=true" isSelected={isPrevious}>
        {t('UserEnvironment.Common.previous', {}, 'Previous')}
      </Choice>
    </SubNavbar>
  );
}

function MessagesSubnavbar() {
  const { t } = useTranslation();
  // Each link tests the path for its own word, so /action/ marks the second and /messages/ the
  // first.
  const { pathname } = useLocation();
  return (
    <SubNavbar transparent={false}>
      <h2 className={styles.Heading}>{t('Navbar.Buttons.messages', {}, 'Messages')}</h2>
      <Choice to="/messages/" isSelected={pathname.includes('messages')}>
        Show all
      </Choice>
      <Choice to="/action/" isSelected={pathname.includes('action')}>
        {t('UserEnvironment.Common.actionRequired')}
      </Choice>
    </SubNavbar>
  );
}

/** One of the two lists of the inbox, each with its own choice. */
export default function InboxSubnavbar({ list }: { list: 'messages' | 'bookings' }) {
  // Two components and not one with conditions, so that each reads just the part of the address it
  // needs.
  return list === 'messages' ? <MessagesSubnavbar /> : <BookingsSubnavbar />;
}
