import { lazy, Suspense, useCallback, useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { DEFAULT_PAGE_SIZE, MARKETING_PARAMS } from 'core/constants/search';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { PassionCategoriesSection } from '../components/passions/PassionCategoriesSection';
import { CountryCities } from '../components/places/CountryCities';
import { SeaHeader } from '../components/landing/SeaHeader';
import { LoadMoreTrigger } from '../components/results/LoadMoreTrigger';
import { NoMoreResults } from '../components/results/NoMoreResults';
import { OtherResultsSections } from '../components/results/OtherResultsSections';
import { ResultsHeader } from '../components/results/ResultsHeader';
import { ResultsSkeleton } from '../components/results/ResultsSkeleton';
import { SearchHeadTags } from '../components/results/SearchHeadTags';
import { SearchPageSkeleton } from '../components/results/SearchPageSkeleton';
import { SearchResultGroups } from '../components/results/SearchResultGroups';
import { ViewAllExperiences } from '../components/results/ViewAllExperiences';
import { TopResults } from '../components/top/TopResults';
import { isFamilySearch } from '../is-family-search';
import { getSeaHeaderTitle } from '../landing-title';
import type { AddressedSearch } from '../read-search-address';
import { resetFilters } from '../reset-filters';
import { useAddressedSearch } from '../use-addressed-search';
import { useFocusedExperience } from '../use-focused-experience';
import { useSearchResults } from '../use-search-results';
import styles from './SearchPage.module.css';

const FamilyFriendlySection = lazy(() => import('../components/families/FamilyFriendlySection'));

const GUESTS_AND_DATES = ['adults', 'children', 'date.from', 'date.to'];

/** Whether anything but the party and the dates was chosen. */
const hasRefiningFilters = ({ activeFilters }: SearchFilters) =>
  activeFilters.some(({ uid, value, subOptions }) => !GUESTS_AND_DATES.includes(uid) && (value || subOptions.length));

/** The experiences that the address asks for. */
export default function SearchPage() {
  const search = useAddressedSearch();
  return (
    <Page column="none" className={styles.SearchContainer}>
      <Loaded from={search} skeleton={<SearchPageSkeleton />}>
        {(found) => <Results key={JSON.stringify(found.filters)} search={found} />}
      </Loaded>
      <PushDown />
    </Page>
  );
}

/** Other filters start at the top, also when they take the place of the last address. */
let lastFilters = '';
function useTopOnNewFilters(filters: SearchFilters) {
  const text = JSON.stringify(filters);
  useEffect(() => {
    if (lastFilters && lastFilters !== text) window.scrollTo(0, 0);
    lastFilters = text;
  }, [text]);
}

function Results({ search }: { search: AddressedSearch }) {
  const { filters } = search;
  const location = useLocation();
  const { result, pages, status, hasMore, loadMore } = useSearchResults(search);
  const { focusedExperience, isLoading: isFocusLoading } = useFocusedExperience();
  useTopOnNewFilters(filters);

  const onExperienceClick = useCallback((experience: Experience, index: number) => {
    const list = { filters: hub.flux.store('FiltersStore').getFilters(), isSearchPage: true };
    Analytics.clickedExperience(experience, list, index);
  }, []);

  const hasFailed = status === LOADING_STATUS.FAILED;
  if (!result || isFocusLoading) return hasFailed ? <LoadFailed retry={loadMore} /> : <SearchPageSkeleton />;

  const { country, city, activeFilters } = filters;
  const nrOfAdults = Number(findFilter(activeFilters, 'adults')?.value ?? 4);
  const nrOfChildren = Number(findFilter(activeFilters, 'children')?.value ?? 0);
  const party = { nrOfAdults, nrOfChildren };
  const nrOfHits = pages[0]!.data.length;
  const isOnExperiencesUrl = (location.pathname + location.search).includes('experiences');
  const isCampaign = MARKETING_PARAMS.some((name) => new URLSearchParams(location.search).has(name));
  const { maxResults: nrOfResults = 0 } = result;
  const isTours = findFilter(activeFilters, 'activityType.activity')?.subOptions.some(({ value }) => value === 'tours');
  const isSettled = status === LOADING_STATUS.LOADED;
  return (
    <>
      <SearchHeadTags searchResults={result} filters={filters} />
      {(isCampaign || isOnExperiencesUrl) && !isFamilySearch(filters) && (
        <SeaHeader content={result.seapage} title={getSeaHeaderTitle(result, location)} isOnExperiencesUrl={isOnExperiencesUrl} />
      )}
      {isFamilySearch(filters) ? (
        <Suspense fallback={<SearchPageSkeleton />}>
          <FamilyFriendlySection />
        </Suspense>
      ) : (
        <TopResults result={result} focusedResult={focusedExperience} filters={filters} {...party} />
      )}
      {country && !city && <CountryCities country={country} show={nrOfHits > 0} />}
      {country && city && nrOfResults >= DEFAULT_PAGE_SIZE && (isTours || !hasRefiningFilters(filters)) && (
        <PassionCategoriesSection country={country} city={city} aggregations={pages[0]!.aggregations} />
      )}
      <div className={styles.Results}>
        <ResultsHeader title={result.seapage.title ?? ''} />
        {nrOfHits > 0 ? (
          <SearchResultGroups pages={pages} filters={filters} onExperienceClick={onExperienceClick} {...party} />
        ) : (
          <NoMoreResults onResetFilters={resetFilters} />
        )}
        {hasMore && (
          <PageContainer className={styles.More}>
            {hasFailed ? <LoadFailed retry={loadMore} /> : <ResultsSkeleton count={3} />}
            {isSettled && <LoadMoreTrigger onLoadMore={loadMore} />}
          </PageContainer>
        )}
      </div>
      {!hasMore && (
        <OtherResultsSections
          otherThingsToDo={result.otherThingsToDo}
          otherBySubcategory={result.otherBySubcategory}
          city={city}
          onExperienceClick={onExperienceClick}
          {...party}
        />
      )}
      {isSettled && nrOfHits === nrOfResults && !findFilter(activeFilters, 'family-friendly') && hasRefiningFilters(filters) && (
        <ViewAllExperiences city={city} country={country} />
      )}
    </>
  );
}
