/*
 * Loads a list of online experiences page by page and keeps apart how many are held and how many
 * may show. `loadMore` fetches and leaves the length alone; `showMore` raises the length and
 * fetches nothing, so a caller needs both to go on through a long list. The length is remembered
 * for each history entry outside the component and so outlives it, until the document is reloaded.
 */
import { useState } from 'react';
import { searchWithOthers } from 'core/api/search';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { questionInPages, useLoadPages } from 'core/queries/use-load-pages';
import type { Experience } from 'core/records/experience';
import { ONLINE_TAGS } from './online-categories';
import { PAGE_SIZE, STEP, type OnlineList } from './online-paging';

const isTag = (value: string) => ONLINE_TAGS.some((tag) => tag.value === value);

/**
 * The page size has to be PAGE_SIZE, because canFetchMore multiplies the number of pages by it to
 * tell how much has been asked for.
 */
const onlineExperiences = questionInPages(async (categoryOrTag: string | undefined, lang: string, page: number) => {
  const { all } = await searchWithOthers({
    page,
    adults: 1,
    'activityType.activity': 'online',
    ...(categoryOrTag && { [isTag(categoryOrTag) ? 'tags.items[]' : 'subcategory.items[]']: categoryOrTag }),
    lang,
    pagesize: PAGE_SIZE,
    sort: 'popularity',
    sortorder: 'desc',
  });
  // An answer without hits becomes an empty page with a total of 0, which ends the list and isn't
  // a failure.
  const { hits = [], total = 0 } = all?.hits ?? {};
  return { experiences: hits.map(({ _source }) => _source), total };
});

/** How long lists have grown, by the history's entry: who comes back finds the card that they had opened. */
const lengths = new Map<string, number>();

export interface GrowingOnlineList extends OnlineList {
  /** Missing until the first of them are there. */
  held?: readonly Experience[];
  /**
   * True for the first page and for later ones alike.
   */
  isLoading: boolean;
  hasFailed: boolean;
  loadMore: () => void;
  showMore: () => void;
}

/** The online experiences of one category or tag, or all of them. */
export function useOnlineList(categoryOrTag?: string): GrowingOnlineList {
  const { language } = useTranslation();
  const { status, data, isLoadingMore, loadMore } = useLoadPages(onlineExperiences(categoryOrTag, language));
  const { key } = useLocation();
  const [shown, setShown] = useState({ categoryOrTag, length: lengths.get(key) ?? STEP });
  // Set while rendering, not in an effect: React renders again at once, so the new category never
  // appears with the length of the one before. A new entry starts at 12, one returned to at its
  // stored length.
  if (shown.categoryOrTag !== categoryOrTag) setShown({ categoryOrTag, length: lengths.get(key) ?? STEP });
  const showMore = () => {
    const length = shown.length + STEP;
    // Stored at each press, as 24, then 36, so that the entry has its latest length whenever the
    // guest leaves.
    lengths.set(key, length);
    setShown({ categoryOrTag, length });
  };
  return {
    categoryOrTag,
    held: data?.flatMap(({ experiences }) => experiences),
    pages: data?.length ?? 0,
    total: data?.at(-1)?.total ?? 0,
    length: shown.length,
    isLoading: isLoadingMore || status === LOADING_STATUS.LOADING,
    hasFailed: status === LOADING_STATUS.FAILED,
    loadMore,
    showMore,
  };
}
