import { useIsMobile } from 'core/browser/use-is-mobile';
import { platformTests } from 'platform/device';

/** On, off, or on only in the app build, on narrow windows, or on either. */
export type Condition = boolean | 'app' | 'mobile' | 'app or mobile';

export type SubNavbarKind = 'experienceFilters' | 'localFilters' | 'messagesNavigation' | 'bookingsNavigation';

/** What a page wants of the frame around it. */
export interface PageRouteFlags {
  hideFooter?: boolean;
  noNavbar?: Condition;
  /** No navbar on narrow windows. */
  noMobileNavbar?: boolean;
  /** The navbar scrolls away with the page. */
  nonFixedNavbar?: boolean;
  /** The navbar lies over the top of the page until it is scrolled. */
  transparentNavbar?: boolean;
  /** On unless it is turned off. */
  showSearchInNavbar?: Condition;
  /** In the app only. The navbar has no way home there: pages that have it have the tabs too, unless they are turned off. */
  showBottomNavigation?: boolean;
  subNavbar?: SubNavbarKind;
  /** Takes the place of the navbar's own links. */
  navbarLinks?: 'online';
  /** The support widget on wide windows; on unless it is turned off. */
  showZendesk?: boolean;
}

/** Whether conditions hold now; the answer follows the window's width. */
export function useConditions() {
  const isMobile = useIsMobile();
  return (condition: Condition | undefined, otherwise = false) => {
    if (condition === undefined) return otherwise;
    if (typeof condition === 'boolean') return condition;
    return (condition.includes('app') && platformTests.isAppBuild()) || (condition.includes('mobile') && isMobile);
  };
}
