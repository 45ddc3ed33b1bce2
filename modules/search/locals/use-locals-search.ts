/*
 * Turns the filters into a backend query and gathers the loaded pages into one result. toHostQuery
 * builds the query, hostsFound wraps it as a paged question, and useLoadPages fetches; the hook
 * then joins the hosts of all pages and takes the total, facets and texts from the last one.
 * Before the first page there are no hosts, a total of 0 and NO_LOCALS_TEXTS.
 */
import { searchHosts, type HostQuery } from 'core/api/hosts';
import { NO_LOCALS_TEXTS } from 'core/api/read-hosts';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { questionInPages, useLoadPages } from 'core/queries/use-load-pages';
import type { HostFacets, HostSearchResult, LocalsPageContent } from 'core/records/host';
import { NO_LOCALS_FILTERS } from './locals-address';
import { FAMILY_FRIENDLY, isLocalsOptionSelected, optionsOf, type LocalsSearchFilters } from './locals-filters';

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

/** What the backend is asked. */
export function toHostQuery({ country, city, activeFilters }: LocalsSearchFilters, lang: string): HostQuery {
  const valueOf = (uid: 'date.from' | 'date.to') => optionsOf(activeFilters, uid)[0]?.value;
  // Empty strings become undefined. A city counts only with its country: city 'paris' with country
  // '' asks for neither.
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

const hostsFound = questionInPages(searchHosts);

/** Searches for hosts, page by page. */
export function useLocalsSearch(filters: LocalsSearchFilters) {
  const { language } = useTranslation();
  const query = toHostQuery(filters, language);
  // The filters are compared by identity, so callers must pass the NO_LOCALS_FILTERS object
  // itself, not a copy, to hold the search back.
  const { status, data, isLoadingMore, loadMore, retry } = useLoadPages(hostsFound(query), {
    enabled: filters !== NO_LOCALS_FILTERS, // the address hasn't been read yet
  });
  const pages = data ?? [];
  // The total and the facets describe the whole search, so the last page's figures are taken as
  // they are and not added up.
  const last = pages.at(-1);
  const result: LocalsSearchResult = {
    hosts: pages.flatMap(({ results }) => results.hits.hits),
    nrOfHosts: last?.results.hits.total ?? 0,
    aggregates: last?.results.aggregations ?? null,
    content: last?.content ?? NO_LOCALS_TEXTS,
    contentSeo: last?.contentSeo ?? NO_LOCALS_TEXTS,
  };
  return {
    ...result,
    page: Math.max(pages.length, 1),
    status,
    loading: status === LOADING_STATUS.LOADING || isLoadingMore,
    retry,
    fetchNextPage: loadMore,
  };
}
