/*
 * Shows the landing page for the search in the address, in two stages. The page first waits for
 * the address to be read into filters, then Landing fetches the results for them and picks a
 * layout by theme or by place. Both stages share one skeleton, and the content further down loads
 * as a separate chunk under its own Suspense boundary, so the layout above does not wait for it.
 */
import { lazy, Suspense, useMemo } from 'react';
import { lazyView } from 'core/browser/lazy-view';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLocation } from 'core/navigation/router';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { findFilter, type FilterUid, type SearchFilters } from 'modules/search/search-filters';
import { CategoryLanding } from '../components/landing/CategoryLanding';
import { HiddenUntilLoaded } from '../components/landing/HiddenUntilLoaded';
import { LandingHeadTags } from '../components/landing/LandingHeadTags';
import { LandingSkeleton } from '../components/landing/LandingSkeleton';
import { LocationLanding } from '../components/landing/LocationLanding';
import type { AddressedSearch } from '../read-search-address';
import { useAddressedSearch } from '../use-addressed-search';
import { useSearchResults } from '../use-search-results';
import styles from './ExperiencesLandingPage.module.css';

/** What few places need. */
const NothingHere = lazy(() => importWithRetry(() => import('../components/landing/NothingHere')));

/** What stands further down comes while the results are on their way. */
const LandingContent = lazyView(() => importWithRetry(() => import('../components/landing/LandingContent')));
// Runs when this module is evaluated, before anything renders, so the chunk and the results can
// load side by side.
void LandingContent.fetch();

const THEMES: readonly FilterUid[] = ['subcategory.items[]', 'activityType.activity', 'tags.items[]'];
const hasTheme = ({ activeFilters }: SearchFilters) => THEMES.some((uid) => findFilter(activeFilters, uid));

/** A place, or a theme at a place: where many guests and all search engines come in. */
export default function ExperiencesLandingPage() {
  const search = useAddressedSearch();
  // False only for paths that end in /experiences/, that is, with no place or theme after it.
  const hasHeader = !useLocation().pathname.endsWith('/experiences/');
  // The key is the serialised filters, so a search with other filters mounts a fresh Landing, and
  // no state of the previous one carries over.
  return (
    <Page column="none" className={styles.LandingPage}>
      <Loaded isMain from={search} skeleton={<LandingSkeleton hasHeader={hasHeader} />}>
        {(found) => <Landing key={JSON.stringify(found.filters)} search={found} hasHeader={hasHeader} />}
      </Loaded>
    </Page>
  );
}

function Landing({ search, hasHeader }: { search: AddressedSearch; hasHeader: boolean }) {
  const { filters } = search;
  const { result: found, status, loadMore } = useSearchResults(search);
  // Pages before the one in the address are left out: with page 3 asked for, pages 1 and 2 are
  // dropped even if they are loaded. The memo keeps the same object between renders while its
  // inputs stay the same.
  const result = useMemo(
    () => found && { ...found, pages: found.pages.filter(({ page }) => page >= (filters.page ?? 1)) },
    [found, filters.page],
  );
  // Failure takes over the page only while there is no result. If a later page fails, what was
  // found stays visible.
  if (!result) {
    if (status !== LOADING_STATUS.FAILED) return <LandingSkeleton hasHeader={hasHeader} />;
    return <LoadFailed isMain retry={loadMore} />;
  }

  // Four adults and no children are assumed when the search does not say; a chosen 0 is kept,
  // since only a missing value falls back.
  const party = {
    nrOfAdults: Number(findFilter(filters.activeFilters, 'adults')?.value ?? 4),
    nrOfChildren: Number(findFilter(filters.activeFilters, 'children')?.value ?? 0),
  };
  // One theme filter is enough for the category layout, even when a place is given as well.
  const isCategory = hasTheme(filters);
  const Layout = isCategory ? CategoryLanding : LocationLanding;
  return (
    <>
      <LandingHeadTags searchResults={result} filters={filters} />
      <Layout result={result} filters={filters} party={party} />
      <Suspense fallback={<HiddenUntilLoaded />}>
        {!result.pages.some(({ data }) => data.length > 0) && <NothingHere filters={filters} />}
        <LandingContent result={result} filters={filters} party={party} isCategory={isCategory} />
      </Suspense>
    </>
  );
}
