/*
 * Draws the results page for the search that the address asks for. `useAddressedSearch` supplies
 * the search, `Loaded` shows a skeleton until it is there, and `Results` asks for the hits page by
 * page. `Results` is keyed by its filters, so other filters mount it anew, while another sorting
 * keeps it mounted with the old hits marked as busy until the new ones arrive. The last filters
 * are kept at module level, because they have to outlive that remount.
 */
import clsx from 'clsx';
import { Suspense, useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { announce } from 'core/browser/announce';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { Afterwards } from 'modules/ui/components/layout/Afterwards';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Introduction } from '../components/landing/Introduction';
import { LoadMoreTrigger } from '../components/results/LoadMoreTrigger';
import { NoMoreResults } from '../components/results/NoMoreResults';
import { OtherResultsSections } from '../components/results/OtherResultsSections';
import { ResultsHeader } from '../components/results/ResultsHeader';
import { ResultsSkeleton } from '../components/results/ResultsSkeleton';
import { SearchHeadTags } from '../components/results/SearchHeadTags';
import { SearchPageSkeleton } from '../components/results/SearchPageSkeleton';
import { SearchResultGroups } from '../components/results/SearchResultGroups';
import { ViewAllExperiences } from '../components/results/ViewAllExperiences';
import { isFamilySearch } from '../is-family-search';
import { isGreeted } from '../is-greeted';
import type { AddressedSearch } from '../read-search-address';
import { hasRefiningFilters } from '../refining-filters';
import { useAddressedSearch } from '../use-addressed-search';
import { useSearchResults } from '../use-search-results';
import styles from './SearchPage.module.css';

/** The experiences that the address asks for. */
export default function SearchPage() {
  const search = useAddressedSearch();
  return (
    <Page column="none" className={styles.SearchContainer}>
      <Loaded from={search} skeleton={<SearchPageSkeleton />}>
        {(found) => (
          <Suspense key={JSON.stringify(found.filters)} fallback={<SearchPageSkeleton />}>
            <Results search={found} />
          </Suspense>
        )}
      </Loaded>
      <PushDown />
    </Page>
  );
}

/**
 * Empty until a first search has been shown, so that one never scrolls. A ref would not do here:
 * it would be lost when other filters mount `Results` anew.
 */
let lastFilters = '';

/** Other filters start at the top, also when they take the place of the last address. The same ones stay where they were. */
function useTopOnNewFilters(filters: SearchFilters) {
  const text = JSON.stringify(filters);
  useEffect(() => {
    // The comparison has to come before the assignment below, or the two texts would always be
    // equal.
    if (lastFilters && lastFilters !== text) window.scrollTo(0, 0);
    lastFilters = text;
  }, [text]);
}

/** Who can't see that other results have come hears how many there are. */
function useSpokenCount(search: AddressedSearch, count?: number) {
  const { t } = useTranslation();
  // Without a count there is no text, and nothing is spoken. A count of 1 takes the singular key,
  // 12 the plural one.
  const text = count && `${count} ${t(`SearchPage.BackToTop.${count === 1 ? 'result' : 'results'}`)}`;
  useEffect(() => {
    // `search` is among the dependencies so that a new search with the same number of results is
    // spoken as well.
    if (text) announce(text);
  }, [search, text]);
}

/**
 * Reads the filters at the moment of the click. It needs nothing from a render, so the lists below
 * are handed the same function each time.
 */
const reportClick = (experience: Experience, index: number) =>
  Analytics.clickedExperience(experience, { filters: hub.flux.store('FiltersStore').getFilters(), isSearchPage: true }, index);

/**
 * Relies on the key given by its parent: `useSearchResults` holds on to the filters of its first
 * render, so this must not be reused for other filters.
 */
function Results({ search }: { search: AddressedSearch }) {
  const { filters } = search;
  const location = useLocation();
  const { result, pages, status, hasMore, isOld, loadMore } = useSearchResults(search);
  useTopOnNewFilters(filters);
  // The count is held back while old results are on screen, so that it is spoken when the new ones
  // have come.
  useSpokenCount(search, isOld ? undefined : result?.maxResults);

  const hasFailed = status === LOADING_STATUS.FAILED;
  // A failed first page leaves no result, even if hits in another order were shown before.
  // `loadMore` then asks for that same page again.
  if (!result) return hasFailed ? <LoadFailed retry={loadMore} /> : <SearchPageSkeleton />;

  const { country, city, activeFilters } = filters;
  // A party that the filters don't name counts as 4 adults and 0 children. `??` steps in for a
  // missing value only, so a chosen 0 stays 0.
  const party = {
    nrOfAdults: Number(findFilter(activeFilters, 'adults')?.value ?? 4),
    nrOfChildren: Number(findFilter(activeFilters, 'children')?.value ?? 0),
  };
  const hasHeadingAbove = isFamilySearch(filters) || isGreeted(result, filters, location);
  // The first page is sure to be there, as a `result` is handed on only together with at least one
  // loaded page.
  const nrOfHits = pages[0]!.data.length;
  // Looks at the first loaded page alone: 8 hits of 8 are all there is, 8 of 30 are not.
  const isAll = nrOfHits === result.maxResults && !findFilter(activeFilters, 'family-friendly');
  return (
    <>
      <SearchHeadTags searchResults={result} filters={filters} />
      <Introduction result={result} filters={filters} {...party} />
      <Afterwards>
        <div className={clsx(styles.Results, isOld && styles.Old)} aria-busy={isOld}>
          <ResultsHeader title={result.seapage.title} headerTag={hasHeadingAbove ? 'h2' : 'h1'} />
          {nrOfHits > 0 ? (
            <SearchResultGroups pages={pages} filters={filters} onExperienceClick={reportClick} {...party} />
          ) : (
            <NoMoreResults filters={filters} />
          )}
          {hasMore && !window.isPreRender && (
            <PageContainer key={pages.length} className={styles.More}>
              {hasFailed ? <LoadFailed retry={loadMore} /> : <ResultsSkeleton count={3} />}
              {status === LOADING_STATUS.LOADED && <LoadMoreTrigger onLoadMore={loadMore} />}
            </PageContainer>
          )}
        </div>
        {!hasMore && (
          <OtherResultsSections
            otherThingsToDo={result.otherThingsToDo}
            otherBySubcategory={result.otherBySubcategory}
            city={city}
            onExperienceClick={reportClick}
            {...party}
          />
        )}
        {isAll && hasRefiningFilters(filters) && <ViewAllExperiences city={city} country={country} />}
      </Afterwards>
    </>
  );
}
