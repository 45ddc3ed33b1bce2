import { useInfiniteQuery } from '@tanstack/react-query';
import { searchHosts, type HostQuery } from 'core/api/hosts';
import { useTranslation } from 'core/i18n/use-translation';
import { queryCache } from 'core/queries/use-load';
import type { HostFacets, HostSearchResult, LocalsPageContent } from 'core/records/host';
import { NO_LOCALS_FILTERS } from './locals-address';
import { FAMILY_FRIENDLY, isLocalsOptionSelected, optionsOf, type LocalsSearchFilters } from './locals-filters';

const NO_TEXTS: LocalsPageContent = {
  headerTitle: null,
  headerTitleKeys: [],
  headerDescription: null,
  headerDescriptionKeys: [],
  headerImage: null,
  headerImageKeys: [],
  searchResultsTitle: null,
  searchResultsTitleKeys: [],
  pageTitle: null,
  pageTitleKeys: [],
  description: null,
  descriptionKeys: [],
};

/** Everything found so far. */
export interface LocalsSearchResult {
  hosts: HostSearchResult['results']['hits']['hits'];
  /** On all pages. */
  nrOfHosts: number;
  aggregates: HostFacets | null;
  /** Of the paged search, and of the landing page. */
  content: LocalsPageContent;
  contentSeo: LocalsPageContent;
}

function toQuery({ country, city, activeFilters }: LocalsSearchFilters, lang: string): HostQuery {
  const valueOf = (uid: 'date.from' | 'date.to') => optionsOf(activeFilters, uid)[0]?.value;
  return {
    'location.country': country || undefined,
    'location.city': (country && city) || undefined,
    'other.familyfriendly': isLocalsOptionSelected(activeFilters, 'other', { value: FAMILY_FRIENDLY }) ? 'true' : undefined,
    'language[]': optionsOf(activeFilters, 'languages').map(({ name }) => name.toLowerCase()),
    'date.from': valueOf('date.from'),
    'date.to': valueOf('date.to'),
    lang,
  };
}

/** Searches for hosts, page by page. What was found is kept for as long as the program runs. */
export function useLocalsSearch(filters: LocalsSearchFilters) {
  const { language } = useTranslation();
  const query = toQuery(filters, language);
  const { data, error, isFetching, fetchNextPage } = useInfiniteQuery(
    {
      queryKey: ['hosts', query],
      queryFn: ({ pageParam }) => searchHosts(query, pageParam),
      initialPageParam: filters.page,
      getNextPageParam: (_last, _all, page) => page + 1,
      enabled: filters !== NO_LOCALS_FILTERS, // the address hasn't been read yet
      staleTime: Infinity,
      gcTime: Infinity,
    },
    queryCache(),
  );
  const pages = data?.pages ?? [];
  const last = pages.at(-1);
  const result: LocalsSearchResult = {
    hosts: pages.flatMap(({ results }) => results.hits.hits),
    nrOfHosts: last?.results.hits.total ?? 0,
    aggregates: last?.results.aggregations ?? null,
    content: last?.content ?? NO_TEXTS,
    contentSeo: last?.contentSeo ?? NO_TEXTS,
  };
  return {
    ...result,
    page: Math.max(pages.length, 1),
    error,
    loading: isFetching || (!last && !error),
    fetchNextPage: () => void fetchNextPage(),
  };
}
