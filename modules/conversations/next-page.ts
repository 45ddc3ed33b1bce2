import type { InboxListState } from './inbox-state';

/** The first page, as lists ask for it when they open. */
export const FIRST_PAGE = { page: 1, pageSize: 10 };

type Fetch = (page: { page: number; pageSize: number }) => unknown;

/** How a list of ids goes on. */
export function nextPageOf({ meta, loading, error }: InboxListState, fetch: Fetch) {
  const { page = 0, pageSize = 0, totalHits = 0 } = meta ?? {};
  return {
    isLoading: loading || (!meta && !error),
    error,
    hasNextPage: page * pageSize < totalHits,
    fetchNextPage: () => loading || void fetch({ page: page + 1, pageSize: FIRST_PAGE.pageSize }),
  };
}
