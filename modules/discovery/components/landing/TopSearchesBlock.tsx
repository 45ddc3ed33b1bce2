import { useMemo, type ComponentProps } from 'react';
import { pickTopResults, shuffleTopResults } from 'modules/discovery/top-results';
import type { SearchResult } from 'modules/search/search-store';
import { TopSearches } from '../top/TopSearches';

interface Props extends Omit<ComponentProps<typeof TopSearches>, 'experiences' | 'result'> {
  result: SearchResult;
  /** Five, unless told otherwise. */
  limit?: number;
}

/** The top things to do at a place, at the price that is advertised. */
export function TopSearchesBlock({ result, limit, ...rest }: Props) {
  const { pages, maxResults = 0 } = result;
  const top = useMemo(() => {
    const found = pages.flatMap(({ data }) => data.map(({ _source }) => _source));
    return shuffleTopResults(pickTopResults(found, maxResults, limit));
  }, [pages, maxResults, limit]);
  return top.length > 0 && <TopSearches {...rest} useAdvertisedPrice result={result} experiences={top} />;
}
