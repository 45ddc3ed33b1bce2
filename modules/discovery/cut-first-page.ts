import { DEFAULT_PAGE_SIZE } from 'core/constants/search';

const BEFORE_HOSTS = 6;

/**
 * Cuts the first page of results where something else stands between them: the hosts after six, the reviews after all, or
 * after twelve where two columns would leave a gap.
 */
export function cutFirstPage<Hit>(hits: readonly Hit[], hasTwoColumns: boolean) {
  const beforeReviews = hasTwoColumns ? 12 : DEFAULT_PAGE_SIZE;
  return {
    beforeHosts: hits.slice(0, BEFORE_HOSTS),
    beforeReviews: hits.slice(BEFORE_HOSTS, beforeReviews),
    rest: hits.slice(beforeReviews),
  };
}
