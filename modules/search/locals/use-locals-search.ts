import { useState } from 'react';
import { searchHosts, type HostQuery } from 'core/api/hosts';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { useLoad } from 'core/queries/use-load';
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

/** The pages found for each search, for as long as the program runs. */
const found = new Map<string, HostSearchResult[]>();

async function searchPages(query: HostQuery, last: number) {
  const key = JSON.stringify(query);
  const pages = (found.get(key) ?? []).slice(0, last);
  while (pages.length < last) pages.push(await searchHosts(query, pages.length + 1));
  found.set(key, pages);
  return pages;
}

const usePages = (query: HostQuery, last: number, enabled: boolean) =>
  useLoad(['hosts', query, last], () => searchPages(query, last), { staleTime: Infinity, enabled });

/** Searches for hosts, page by page. Other filters begin with their first page. */
export function useLocalsSearch(filters: LocalsSearchFilters) {
  const { language } = useTranslation();
  const query = toQuery(filters, language);
  const key = JSON.stringify(query);
  const [asked, setAsked] = useState({ key, page: filters.page });
  const page = asked.key === key ? asked.page : filters.page;
  const isRead = filters !== NO_LOCALS_FILTERS; // the address, that is

  const { status, data, retry } = usePages(query, page, isRead);
  const before = usePages(query, page - 1, isRead && page > 1).data;
  const pages = data ?? before ?? [];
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
    page,
    status,
    loading: status === LOADING_STATUS.LOADING,
    retry,
    fetchNextPage: () => setAsked({ key, page: page + 1 }),
  };
}
