/*
 * Picks the top things to do from the loaded results and chooses the layout that shows them. The
 * hits of all pages are flattened, the focused experience is put in front, and the first 16 go on
 * to be picked and shuffled. When nothing is left, nothing is drawn.
 */
import { useMemo } from 'react';
import { MARKETING_PARAMS } from 'core/constants/search';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useQueryValues } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { Party } from 'modules/experience/use-price-per-person';
import { pickTopResults, shuffleTopResults } from 'modules/discovery/top-results';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import { TopSearches } from './TopSearches';
import { TopSearchesMobile } from './TopSearchesMobile';

/** Only these are looked at, however far the list goes on. */
const CANDIDATES = 16;

interface Props extends Party {
  result: SearchResult;
  focusedResult?: Experience;
  filters: Pick<SearchFilters, 'city' | 'country'>;
}

/** The top things to do among the results, the same all day. */
export function TopResults({ result, focusedResult, filters, ...party }: Props) {
  const { pages, maxResults = 0, seapage } = result;
  const query = useQueryValues();
  const isNarrow = useIsMobile();
  const top = useMemo(() => {
    const found = pages.flatMap(({ data }) => data.map(({ _source }) => _source));
    // Taken out here because it is put in front below; otherwise an experience that is both
    // focused and found would stand in the list twice.
    const others = found.filter(({ id }) => id !== focusedResult?.id);
    const candidates = focusedResult ? [focusedResult, ...others] : others;
    // Cut after the focused one is added: with 16 others found, it takes the first place and the
    // last of them drops out.
    return shuffleTopResults(pickTopResults(candidates.slice(0, CANDIDATES), maxResults));
  }, [pages, focusedResult, maxResults]);
  if (!top.length) return null;

  const isCampaign = MARKETING_PARAMS.some((name) => query.has(name));
  const hasLandingHeader = !!(seapage.title && seapage.image && seapage.subtitle);
  // Phones get the mobile slides, unless the address has a marketing parameter and the landing
  // title, image and subtitle are all there.
  if (isNarrow && !(isCampaign && hasLandingHeader)) {
    return <TopSearchesMobile experiences={top} {...party} />;
  }
  return <TopSearches experiences={top} result={result} filters={filters} {...party} />;
}
