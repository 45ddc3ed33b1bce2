import { useState } from 'react';
import type { Load } from 'core/store/load-entry';
import { questionOf } from './question';
import { useLoad } from './use-load';

interface Options {
  firstPage?: number;
  /** False while the question isn't complete: nothing is asked, and the load counts as on its way. */
  enabled?: boolean;
}

interface LoadOfPages<Page> extends Load<Page[] | undefined> {
  isLoadingMore: boolean;
  loadMore: () => void;
}

/** A read that grows page by page. What was found stays for as long as the program runs. */
export function useLoadPages<Page>(
  key: readonly unknown[],
  askPage: (page: number) => Promise<Page>,
  { firstPage = 1, enabled }: Options = {},
): LoadOfPages<Page> {
  const question = questionOf(key);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const askNext = async () => {
    const pages = (question.entry.data ?? []) as Page[];
    return [...pages, await askPage(firstPage + pages.length)];
  };
  const load = useLoad(key, askNext, { staleTime: Infinity, enabled });
  const loadMore = () => {
    setIsLoadingMore(true);
    void question.send(askNext).then(() => setIsLoadingMore(false));
  };
  return { ...load, isLoadingMore, loadMore, retry: loadMore };
}
