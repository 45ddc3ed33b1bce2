import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';

type Hits = readonly SearchHit<Experience>[];

const BEFORE_HOSTS = 6;

/**
 * Cuts the pages of a search where something else stands between the results: the hosts after the first six, the reviews
 * after the first page, or after twelve where two columns would leave a gap.
 */
export function groupResults(pages: readonly { data: Hits }[], hasTwoColumns: boolean) {
  const [first = [], ...later] = pages.map(({ data }) => data);
  const beforeReviews = hasTwoColumns ? 12 : DEFAULT_PAGE_SIZE;
  return {
    beforeHosts: first.slice(0, BEFORE_HOSTS),
    beforeReviews: first.slice(BEFORE_HOSTS, beforeReviews),
    further: [first.slice(beforeReviews), ...later].filter(({ length }) => length > 0),
  };
}
