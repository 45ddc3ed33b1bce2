import { lazy, Suspense, useEffect } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { viewedList$ } from 'core/analytics/viewed';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useLocation } from 'core/navigation/router';
import { Head, StatusCode } from 'modules/page/components/Head';
import { isComingSoon } from 'modules/places/location-suggestion';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import { ResultsHead } from '../ResultsHead';

/** Guests don't wait for it. */
const ProductRecords = lazy(() => importWithRetry(() => import('./ProductRecords')));

interface Props {
  searchResults: SearchResult;
  filters: SearchFilters;
}

/**
 * What search engines are told of a landing page, and reports what the guest was shown. They keep the first page of each
 * place or theme, and forget places that have nothing, unless something is about to start there.
 */
export const LandingHeadTags = IncludeOnPlatforms(['marzel', 'server'])(function LandingHeadTags({
  searchResults,
  filters,
}: Props) {
  const { pages, title } = searchResults;
  const { country, city, page = 1 } = filters;
  const places = useApprovedLocations().data;
  const hasQuery = !!useLocation().search;

  useEffect(() => {
    const experienceList = pages.flatMap(({ data }) => data.map(({ _source }) => _source));
    viewedList$.next({ list: `${title}, page ${pages.at(-1)?.page}`, experienceList });
  }, [pages, title]);

  const hits = pages[0]?.data ?? [];
  const isMissing = hits.length === 0 && !isComingSoon(places, { country, city });
  return (
    <>
      <ResultsHead {...searchResults} />
      {(isMissing || hasQuery || page > 1) && (
        <Head>
          <meta name="robots" content="noindex, nofollow" />
        </Head>
      )}
      {isMissing && <StatusCode code="404" />}
      <Suspense fallback={null}>
        <ProductRecords hits={hits} />
      </Suspense>
    </>
  );
});
