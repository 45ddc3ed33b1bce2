/*
 * Picks the bar under the navbar by kind and loads its code only when it is first drawn, through
 * importWithRetry. One Suspense boundary serves all kinds: while code loads it shows an empty
 * frame, except for the locals' filters, which get none.
 */
import { Suspense, lazy } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { SubNavbar } from 'modules/page/components/SubNavbar';
import type { SubNavbarKind } from 'modules/shell/page-route-flags';

const ExperienceFiltersSubnavbar = lazy(() =>
  importWithRetry(() => import('modules/search/components/filter-bar/ExperienceFiltersSubnavbar')),
);
const LocalsFiltersSubnavbar = lazy(() =>
  importWithRetry(() => import('modules/search/components/filter-bar/LocalsFiltersSubnavbar')),
);
const InboxSubnavbar = lazy(() => importWithRetry(() => import('./InboxSubnavbar')));

/**
 * Messages and bookings share one component, told apart by its list prop. Transparency reaches the
 * experience filters only.
 */
function barOf(type: SubNavbarKind, transparent: boolean) {
  switch (type) {
    case 'experienceFilters':
      return <ExperienceFiltersSubnavbar transparent={transparent} />;
    case 'localFilters':
      return <LocalsFiltersSubnavbar />;
    case 'messagesNavigation':
      return <InboxSubnavbar list="messages" />;
    case 'bookingsNavigation':
      return <InboxSubnavbar list="bookings" />;
  }
}

/** The bar that a page asked for. Its place is there before it has come. */
export const SubNavbarSwitch = ({ type, transparent }: { type: SubNavbarKind; transparent: boolean }) => (
  <Suspense fallback={type !== 'localFilters' && <SubNavbar transparent={transparent}>&nbsp;</SubNavbar>}>
    {barOf(type, transparent)}
  </Suspense>
);
