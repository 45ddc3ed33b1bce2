/*
 * Renders the head tags of a results page and publishes its newest page of hits to analytics. The
 * publishing sits in an effect before the early return, so it happens even when there is no
 * pagetitle and nothing is rendered. The prev and next links are counted from the page in the
 * filters, not from how many pages are loaded.
 */
import { useEffect } from 'react';
import { viewedList$ } from 'core/analytics/viewed';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { Head } from 'modules/page/components/Head';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import { compileSearchUrl } from 'modules/search/address/search-url';
import { ResultsHead } from '../ResultsHead';

interface Props {
  searchResults: SearchResult;
  filters: SearchFilters;
}

/** What search engines and social cards are told of the results, and reports what the guest was shown. */
export const SearchHeadTags = IncludeOnPlatforms(['marzel', 'server'])(function SearchHeadTags({
  searchResults,
  filters,
}: Props) {
  const { language } = useTranslation();
  const { pages, pagetitle, title, maxResults = 0 } = searchResults;
  // Both neighbour links start from this number. If a page held 20 results, 45 results would give
  // page 2 a next link (40 < 45) and page 3 none (60).
  const first = filters.page ?? 1;
  const last = pages.at(-1);

  // The last page alone is reported: appending page 3 sends page 3, and not pages 1 and 2 again.
  useEffect(() => {
    if (last) viewedList$.next({ list: `${title}, page ${last.page}`, experienceList: last.data.map(({ _source }) => _source) });
  }, [last, title]);

  const addressOf = (page: number) =>
    withLanguagePrefix(`/s${compileSearchUrl(filters.country, filters.city, page, filters.activeFilters)}`, language);
  if (!pagetitle) return null;
  const isLanding = window.location.pathname.includes('/experiences');
  return (
    <>
      <ResultsHead {...searchResults} />
      <Head>
        {!isLanding && <meta name="robots" content="noindex, nofollow" />}
        {first > 1 && <link rel="prev" href={addressOf(first - 1)} />}
        {DEFAULT_PAGE_SIZE * first < maxResults && <link rel="next" href={addressOf(first + 1)} />}
      </Head>
    </>
  );
});
