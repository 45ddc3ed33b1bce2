import { QueryClient, useQuery } from '@tanstack/react-query';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { isApiError } from 'core/http/api-client';
import { hub } from 'core/hub';
import type { Load } from 'core/store/load-entry';

const { LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

let cache: QueryClient | undefined;

/** Made with the first read. It repeats nothing by itself: the request client does, where that is safe. */
export function queryCache() {
  if (cache) return cache;
  const made = new QueryClient({
    defaultOptions: {
      queries: { retry: false, networkMode: 'always', refetchOnWindowFocus: false, refetchOnReconnect: false },
      mutations: { retry: false, networkMode: 'always' },
    },
  });
  hub.flux.on('dispatch', (type) => {
    if (type !== 'ACCOUNT_LEFT') return;
    made.removeQueries({ type: 'inactive' });
    void made.resetQueries();
  });
  cache = made;
  return made;
}

interface Options {
  /** For how many milliseconds an answer serves other views too. By default it is asked for anew by each view that appears. */
  staleTime?: number;
  /** False while the question isn't complete: nothing is asked, and the load counts as on its way. */
  enabled?: boolean;
}

/**
 * A page's own read: asks when the view appears or the key changes, and shares the answer with all views of that key. Draw
 * it with `Loaded`. What was there stays while it is asked for again, and when that fails.
 */
export function useLoad<Data>(
  key: readonly unknown[],
  ask: () => Promise<Data>,
  { staleTime, enabled }: Options = {},
): Load<Data | undefined> {
  const { status, data, error, refetch, isFetching } = useQuery(
    { queryKey: key, queryFn: ask, staleTime, enabled },
    queryCache(),
  );
  const retry = () => void refetch();
  if (status === 'pending' || (status === 'error' && isFetching)) return { status: LOADING, data, retry };
  if (status === 'success') return { status: LOADED, data, retry };
  return { status: isApiError(error) && error.status === 404 ? NOT_FOUND : FAILED, data, retry };
}
