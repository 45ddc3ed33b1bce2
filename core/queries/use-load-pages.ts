import { useEffect, useState } from 'react';
import type { Load } from 'core/store/load-entry';
import { question, type Question } from './question';
import { useLoad } from './use-load';

/** Declares a read that grows page by page. The request gets the number of the page behind the arguments, from 1. */
export function questionInPages<Key extends readonly unknown[], Page>(
  askPage: (...args: [...key: Key, page: number]) => Promise<Page>,
) {
  const pagesOf: (...key: Key) => Question<Page[]> = question(async (...key: Key) => {
    const pages = pagesOf(...key).entry.data ?? [];
    return [...pages, await askPage(...key, pages.length + 1)];
  });
  return pagesOf;
}

interface LoadOfPages<Page> extends Load<Page[] | undefined> {
  isLoadingMore: boolean;
  loadMore: () => void;
}

/**
 * Reads the first page, and further ones when told to. What was found stays for as long as the program runs, unless each view
 * that appears is to begin anew.
 */
export function useLoadPages<Page>(
  pages: Question<Page[]>,
  { fresh = false, ...options }: { enabled?: boolean; fresh?: boolean } = {},
): LoadOfPages<Page> {
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  // Before the question is asked, so that it is asked once.
  useEffect(() => {
    if (fresh) pages.forget();
  }, [pages, fresh]);
  const load = useLoad(pages, { ...options, fresh, staleTime: Infinity });
  const loadMore = () => {
    setIsLoadingMore(true);
    void pages.send().then(() => setIsLoadingMore(false));
  };
  return { ...load, isLoadingMore, loadMore, retry: loadMore };
}
