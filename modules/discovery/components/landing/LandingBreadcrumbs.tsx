import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { buildBreadcrumbPaths } from 'modules/discovery/breadcrumb-paths';
import { Breadcrumbs } from 'modules/page/components/Breadcrumbs';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import type { SearchFilters } from 'modules/search/search-filters';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';

/** The way up from a landing page. */
export const LandingBreadcrumbs = ExcludeOnPlatforms(['app'])(({ filters }: { filters: SearchFilters }) => {
  const places = useApprovedLocations().data;
  const isOpen = places.some(({ country, isComingSoon }) => country === filters.country && !isComingSoon);
  // A country whose first city is yet to open has nothing to show.
  const paths = buildBreadcrumbPaths(filters).filter((_, index) => index > 0 || !filters.country || isOpen);
  return (
    <PageContainer>
      <Breadcrumbs paths={paths} />
    </PageContainer>
  );
});
