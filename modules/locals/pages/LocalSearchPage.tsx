/*
 * Shows the hosts of a place page by page, with a banner after the first six and experiences and
 * reviews at the very end. One hook supplies the hosts gathered so far, the total, the texts and
 * the state of loading, and Search derives from them what stands where. The trigger below the list
 * fetches the next page; once none is left, the closing blocks take its place.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { LocalsPageContent } from 'core/records/host';
import { LoadMoreTrigger } from 'modules/discovery/components/results/LoadMoreTrigger';
import { Head } from 'modules/page/components/Head';
import { LoadFailed } from 'modules/page/components/Loaded';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { useLocalsSearch } from 'modules/search/locals/use-locals-search';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { LocalsResultList, LocalsSkeletonList } from '../components/cards/LocalsResultList';
import { AddressedLocals } from '../components/search/AddressedLocals';
import { LocalSearchExperienceSlider } from '../components/search/LocalSearchExperienceSlider';
import { LocalSearchLayout } from '../components/search/LocalSearchLayout';
import { LocalsReviewsBlock } from '../components/search/LocalsReviewsBlock';
import { NoLocalsFound } from '../components/search/NoLocalsFound';
import { PersonalizeOfferBanner } from '../components/search/PersonalizeOfferBanner';
import { ViewAllLocalsButton } from '../components/search/ViewAllLocalsButton';

/** Before the banner. */
const FIRST_RESULTS_COUNT = 6;

/** The hosts of a country or a city, for guests who look around. Search engines have a page of their own. */
export default function LocalSearchPage() {
  return (
    <>
      <AddressedLocals>{(filterObject) => <Search filterObject={filterObject} />}</AddressedLocals>
      <PushDown />
    </>
  );
}

/**
 * Keeps this page out of search results, while the landing page asks to be indexed. It is rendered
 * during the search as well, so the rule doesn't wait for an answer.
 */
const LocalSearchHeadTags = IncludeOnPlatforms(['marzel', 'server'])(({ content }: { content: LocalsPageContent }) => (
  <Head>
    {content.pageTitle && <title>{content.pageTitle}</title>}
    <meta name="robots" content="noindex, nofollow" />
    {content.description && <meta name="description" content={content.description} />}
  </Head>
));

function Search({ filterObject }: { filterObject: LocalsSearchFilters }) {
  const { hosts, nrOfHosts, page, content, aggregates, status, loading, retry, fetchNextPage } = useLocalsSearch(filterObject);
  // Only a load with nothing to show yet counts. While a further page is fetched, the hosts
  // already there must not give way to outlines.
  const isSearching = loading && hosts.length === 0;
  const hasFailed = status === LOADING_STATUS.FAILED;
  // A total of 0 means nobody only when the search has ended without a failure.
  const isNobodyThere = !loading && !hasFailed && nrOfHosts === 0;
  // With 18 hosts to a page and 40 found, page 2 covers 36 and another follows, while page 3
  // covers 54 and is the last. With exactly 36 found, page 2 is the last.
  const hasNextPage = page * filterObject.hostsPerPage < nrOfHosts;
  // Offered once a narrowed search has been shown to its end and has found somebody. The filters
  // are deliberately not passed on, so that the link leads to the whole place. Otherwise this is
  // false, which React renders as nothing.
  const viewAll = filterObject.activeFilters.length > 0 && !hasNextPage && nrOfHosts > 0 && (
    <ViewAllLocalsButton country={filterObject.country} city={filterObject.city} />
  );
  // They take the place of the trigger: below it, they would hide it from whoever jumps to the end.
  const outlines = (
    <LocalsSkeletonList numberOfResults={Math.min(nrOfHosts - hosts.length, filterObject.hostsPerPage)} place={filterObject} />
  );
  // Up to six hosts leave the second list empty, so the button goes right below the first one,
  // before the banner. With more, it follows the second list. It never appears twice.
  const isShort = nrOfHosts <= FIRST_RESULTS_COUNT;
  // The layout hears of a failure only when there are no hosts. If a later page fails, the earlier
  // hosts stay and the offer to retry replaces the trigger. While a page loads, there are as many
  // outlines as hosts to come: with 36 of 40 there, 4 rather than a full page.
  return (
    <>
      <LocalSearchHeadTags content={content} />
      <LocalSearchLayout
        filterObject={filterObject}
        content={content}
        aggregates={aggregates}
        nrOfHosts={nrOfHosts}
        isSearching={isSearching}
        hasFailed={hasFailed && hosts.length === 0}
      >
        {isSearching && <LocalsSkeletonList numberOfResults={FIRST_RESULTS_COUNT} place={filterObject} />}
        {isNobodyThere && <NoLocalsFound {...filterObject} />}
        <LocalsResultList hosts={hosts.slice(0, FIRST_RESULTS_COUNT)} place={filterObject} />
        {isShort && viewAll}
        {(isNobodyThere || hosts.length > 0) && <PersonalizeOfferBanner />}
        <LocalsResultList hosts={hosts.slice(FIRST_RESULTS_COUNT)} place={filterObject} />
        {hasFailed && <LoadFailed retry={retry} />}
        {hosts.length > 0 && hasNextPage && !hasFailed && (loading ? outlines : <LoadMoreTrigger onLoadMore={fetchNextPage} />)}
        {!isShort && viewAll}
        {!isSearching && !hasFailed && !hasNextPage && (
          <>
            <LocalSearchExperienceSlider filterObject={filterObject} />
            <LocalsReviewsBlock hosts={hosts} />
          </>
        )}
      </LocalSearchLayout>
    </>
  );
}
