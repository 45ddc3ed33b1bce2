/*
 * Draws the second bar below the navbar and picks its content by the kind that a page names. The
 * bookings and messages bars wrap a heading and two links in the shared frame and read the address
 * to mark the current one, so they hold no state of their own. The two filter bars are loaded on
 * demand, behind a Suspense boundary in the switch.
 */
import clsx from 'clsx';
import { Suspense, lazy, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { Link } from 'modules/ui/components/buttons/Link';
import type { SubNavbarKind } from 'modules/shell/page-route-flags';
import styles from './SubNavbar.module.css';

/**
 * Declared at module level so that the lazy component keeps its identity between renders; made
 * inside a component, it would be a new type each time and lose its state.
 */
const ExperienceFiltersSubnavbar = lazy(() => import('../filter-bar/ExperienceFiltersSubnavbar'));
const LocalsFiltersSubnavbar = lazy(() => import('../filter-bar/LocalsFiltersSubnavbar'));

/** The bar under the navbar; without content there is none. */
export const SubNavbar = ({ transparent, children }: { transparent: boolean; children?: ReactNode }) =>
  children && (
    <div className={styles.subNavbarContainer}>
      <div className={clsx(styles.subNavbar, transparent && styles.subNavbarTransparent)}>
        <div>{children}</div>
      </div>
    </div>
  );

/**
 * The selection is shown twice, by style for the eye and by aria-current for assistive technology,
 * both from the same flag.
 */
function Choice({ to, isSelected, children }: { to: string; isSelected: boolean; children: ReactNode }) {
  const className = clsx(styles.FilterLink, isSelected && styles.FilterLinkHasValue);
  return (
    <Link to={to} className={className} aria-current={isSelected ? 'page' : undefined}>
      {children}
    </Link>
  );
}

export function BookingsSubnavbar() {
  const { t } = useTranslation();
  // Goes by the text of the query: "?previous=true" selects the previous bookings, while
  // "?previous=false" or no query at all selects the upcoming ones.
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

export function MessagesSubnavbar() {
  const { t } = useTranslation();
  // The path is searched for a word, not compared, so a single conversation such as
  // "/messages/42/chat/" keeps its list marked.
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

/** The bar that a page asked for. */
export function SubNavbarSwitch({ type, transparent }: { type: SubNavbarKind; transparent: boolean }) {
  switch (type) {
    // The space in the fallback matters: SubNavbar draws nothing for empty children, and a space
    // is enough to make it hold the bar's place during loading.
    case 'experienceFilters':
      return (
        <Suspense fallback={<SubNavbar transparent={transparent}> </SubNavbar>}>
          <ExperienceFiltersSubnavbar transparent={transparent} />
        </Suspense>
      );
    // Nothing holds the place here while the code loads, and the bar is not told about
    // transparency.
    case 'localFilters':
      return (
        <Suspense fallback={null}>
          <LocalsFiltersSubnavbar />
        </Suspense>
      );
    case 'messagesNavigation':
      return <MessagesSubnavbar />;
    case 'bookingsNavigation':
      return <BookingsSubnavbar />;
  }
}
