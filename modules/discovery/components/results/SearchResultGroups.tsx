/*
 * Lays out the loaded result pages as one run of cards, broken up by a host slider and a reviews
 * section. The first page is cut into three groups, placed before the hosts, before the reviews
 * and after them; later pages follow whole. The lists are told how many results stand before them,
 * so the index of a card runs on across the breaks.
 */
import { useMemo, useState } from 'react';
import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { Party } from 'modules/experience/use-price-per-person';
import { cutFirstPage } from 'modules/discovery/cut-first-page';
import { getResultHosts } from 'modules/discovery/result-hosts';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import type { SearchResultPage } from 'modules/search/search-store';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { useBreakpoint } from 'modules/ui/responsive';
import { HostSlider } from '../hosts/HostSlider';
import { SearchReviewsSection } from '../reviews/SearchReviewsSection';
import { JoinedLists, SearchResultsList } from './SearchResultsList';

interface Props extends Party {
  /**
   * May grow while this is mounted. Mounted with 3 pages, it treats pages 2 and 3 as there from
   * the start, and a fourth is marked as ahead (3 >= 3).
   */
  pages: readonly SearchResultPage[];
  filters: SearchFilters;
  onExperienceClick: (experience: Experience, index: number) => void;
}

/** All results, with the hosts behind them and what others say of them in between. */
export function SearchResultGroups({ pages, filters, onExperienceClick, ...party }: Props) {
  const { language } = useTranslation();
  // Goes into the cut of the first page, which is therefore made again when the window enters or
  // leaves this breakpoint.
  const hasTwoColumns = useBreakpoint() === 'sm';
  // The first language chosen in the filter wins; without one, the current language of the site is
  // used.
  const preferredLanguage = findFilter(filters.activeFilters, 'languages.items[]')?.subOptions[0]?.short ?? language;
  // Throws on an empty list of pages, so this may only be rendered once a page is there.
  const firstPage = pages[0]!.data;
  const groups = useMemo(() => cutFirstPage(firstPage, hasTwoColumns), [firstPage, hasTwoColumns]);
  // Looks at the group above the slider alone, not at the whole first page.
  const hosts = useMemo(() => getResultHosts(groups.beforeHosts, preferredLanguage), [groups, preferredLanguage]);
  /** Who comes back finds these in their full height, and so the place where the page was left. */
  const [nrOfFirstPages] = useState(pages.length);
  // This object is new on each render, but it is spread, so the memoised lists compare its values
  // one by one. A click handler that is new each time would still make them all render again.
  const list = { ...party, preferredLanguage, onClick: onExperienceClick, analyticsCategory: 'Search page' };
  return (
    <>
      <PageContainer>
        <SearchResultsList {...list} experiences={groups.beforeHosts} locationBannerIndex={2} />
      </PageContainer>
      <HostSlider hosts={hosts} filters={filters} limit={10} hasMoreResultsBelow={groups.beforeReviews.length > 0} />
      {groups.beforeReviews.length > 0 && (
        <PageContainer>
          <SearchResultsList {...list} experiences={groups.beforeReviews} nrBefore={groups.beforeHosts.length} />
        </PageContainer>
      )}
      <SearchReviewsSection
        experiences={firstPage}
        filters={filters}
        hasMoreResultsBelow={groups.rest.length > 0 || pages.length > 1}
      />
      <PageContainer>
        <JoinedLists>
          {groups.rest.length > 0 && (
            <SearchResultsList {...list} experiences={groups.rest} nrBefore={firstPage.length - groups.rest.length} />
          )}
          {pages.slice(1).map(({ page, data }, index) => (
            <SearchResultsList
              key={page}
              {...list}
              experiences={data}
              nrBefore={DEFAULT_PAGE_SIZE * (index + 1)}
              isAhead={index + 1 >= nrOfFirstPages}
            />
          ))}
        </JoinedLists>
      </PageContainer>
    </>
  );
}
