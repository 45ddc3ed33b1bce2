import { lazy, Suspense } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLocation } from 'core/navigation/router';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { findFilter, type FilterUid, type SearchFilters } from 'modules/search/search-filters';
import { CategoryLanding } from '../components/landing/CategoryLanding';
import { ContentToCome } from '../components/landing/ContentToCome';
import { LandingHeadTags } from '../components/landing/LandingHeadTags';
import { LandingSkeleton } from '../components/landing/LandingSkeleton';
import { LocationLanding } from '../components/landing/LocationLanding';
import type { AddressedSearch } from '../read-search-address';
import { useAddressedSearch } from '../use-addressed-search';
import { useSearchResults } from '../use-search-results';
import styles from './ExperiencesLandingPage.module.css';

/** Far down the page. */
const LandingContent = lazy(() => import('../components/landing/LandingContent'));

const THEMES: readonly FilterUid[] = ['subcategory.items[]', 'activityType.activity', 'tags.items[]'];
const hasTheme = ({ activeFilters }: SearchFilters) => THEMES.some((uid) => findFilter(activeFilters, uid));

/** A place, or a theme at a place: where many guests and all search engines come in. */
export default function ExperiencesLandingPage() {
  const search = useAddressedSearch();
  const hasHeader = !useLocation().pathname.endsWith('/experiences/');
  return (
    <Page column="none" className={styles.LandingPage}>
      <Loaded from={search} skeleton={<LandingSkeleton hasHeader={hasHeader} />}>
        {(found) => <Landing key={JSON.stringify(found.filters)} search={found} hasHeader={hasHeader} />}
      </Loaded>
    </Page>
  );
}

function Landing({ search, hasHeader }: { search: AddressedSearch; hasHeader: boolean }) {
  const { filters } = search;
  const { result, pages, status, loadMore } = useSearchResults(search);
  if (!result)
    return status === LOADING_STATUS.FAILED ? <LoadFailed retry={loadMore} /> : <LandingSkeleton hasHeader={hasHeader} />;

  const party = {
    nrOfAdults: Number(findFilter(filters.activeFilters, 'adults')?.value ?? 4),
    nrOfChildren: Number(findFilter(filters.activeFilters, 'children')?.value ?? 0),
  };
  const shown = { ...result, pages: [...pages] };
  const isCategory = hasTheme(filters);
  const Layout = isCategory ? CategoryLanding : LocationLanding;
  return (
    <>
      <LandingHeadTags searchResults={shown} filters={filters} />
      <Layout result={shown} filters={filters} party={party} />
      <Suspense fallback={<ContentToCome />}>
        <LandingContent result={shown} filters={filters} isCategory={isCategory} />
      </Suspense>
    </>
  );
}
