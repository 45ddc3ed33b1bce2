/*
 * Shows the hosts of one place from a single answer, without fetching further pages. The filters
 * come down from AddressedLocals; Landing asks for hosts with them and hands the answer to the
 * head, the layout, the results and the texts about the hosts. Until it is there, the layout
 * stands with substitute texts and outlines. The breadcrumbs need only the filters.
 */
import { lazy, Suspense } from 'react';
import { NO_LOCALS_TEXTS } from 'core/api/read-hosts';
import { ExcludeOnPlatforms, IncludeOnPlatforms } from 'core/browser/platforms';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { LocalsPageContent } from 'core/records/host';
import { HiddenUntilLoaded } from 'modules/discovery/components/landing/HiddenUntilLoaded';
import { Breadcrumbs } from 'modules/page/components/Breadcrumbs';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { LoadFailed } from 'modules/page/components/Loaded';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { LocalsSkeletonList } from '../components/cards/LocalsResultList';
import { FilteredLocalsResults, UnfilteredLocalsResults } from '../components/landing/LocalsBlocks';
import { AddressedLocals } from '../components/search/AddressedLocals';
import { LocalSearchLayout } from '../components/search/LocalSearchLayout';
import { NoLocalsFound } from '../components/search/NoLocalsFound';
import { buildLocalsBreadcrumbs } from '../locals-links';
import { useLocalsSearchWithOthers } from '../use-locals-search-with-others';

/**
 * Has to stay outside the components: created during a render, it would be a new component each
 * time and lose its state. Its code is needed only when there are hosts to write about.
 */
const AboutLocals = lazy(() => importWithRetry(() => import('../components/landing/AboutLocals')));

/** The hosts of a place for whoever arrives from a search engine: one page, with what there is to read about them. */
export default function LocalSearchLandingPage() {
  return (
    <>
      <AddressedLocals>{(filterObject) => <Landing filterObject={filterObject} />}</AddressedLocals>
      <PushDown />
    </>
  );
}

/**
 * Landing renders this only once there is an answer, so a page that is still searching or has
 * failed gets no "index" from here. Title and description are left out when empty.
 */
const LocalSearchSeoHead = IncludeOnPlatforms(['marzel', 'server'])(({ content }: { content: LocalsPageContent }) => (
  <Head>
    {content.pageTitle && <title>{content.pageTitle}</title>}
    <meta name="robots" content="index" />
    {content.description && <meta name="description" content={content.description} />}
    <script type="application/ld+json">{toJsonLd({ '@context': 'http://schema.org', '@type': 'SearchResultsPage' })}</script>
  </Head>
));

/**
 * The trail is built from the filters alone, so it is there during the search and after a failure
 * too.
 */
const LocalsBreadcrumbsBar = ExcludeOnPlatforms(['app'])(({ filterObject }: { filterObject: LocalsSearchFilters }) => (
  <PageContainer bottomSpacing>
    <Breadcrumbs paths={buildLocalsBreadcrumbs(filterObject)} />
  </PageContainer>
));

function Landing({ filterObject }: { filterObject: LocalsSearchFilters }) {
  // The hook takes travel days out of the query, so they don't change what is found here. Nothing
  // is asked until there is a country.
  const { status, data: found, retry } = useLocalsSearchWithOthers(filterObject);
  // The substitute serves twice: while there is no answer, and when an answer comes without texts.
  const content = found?.contentSeo ?? NO_LOCALS_TEXTS;
  // With an answer at hand a failure is passed over, and the hosts stay on show.
  const hasFailed = status === LOADING_STATUS.FAILED && !found;
  // Unknown is kept apart from nobody: an answer with 12 hosts gives 12, a failure without an
  // answer 0, and a search under way null.
  const total = found?.results.hits.total ?? (hasFailed ? 0 : null);
  // The name needs its capital letter, as JSX takes a lower-case one for an HTML element. The two
  // are different components, so setting the first filter mounts the results anew.
  const Results = filterObject.activeFilters.length > 0 ? FilteredLocalsResults : UnfilteredLocalsResults;
  // Failure, outlines and answer exclude each other. An answer without hosts still renders the
  // results, below the note that nobody was found; only the texts about the hosts need a total
  // above 0.
  return (
    <>
      {found && <LocalSearchSeoHead content={content} />}
      <LocalSearchLayout
        filterObject={filterObject}
        content={content}
        aggregates={found?.results.aggregations ?? null}
        nrOfHosts={total}
        isSearching={!found}
        hasFailed={hasFailed}
      >
        {hasFailed && <LoadFailed isMain retry={retry} />}
        {!found && !hasFailed && <LocalsSkeletonList numberOfResults={6} place={filterObject} />}
        {found && total === 0 && <NoLocalsFound {...filterObject} />}
        {found && <Results filterObject={filterObject} found={found} />}
        {found && !!total && (
          <Suspense fallback={<HiddenUntilLoaded />}>
            <AboutLocals filterObject={filterObject} found={found} />
          </Suspense>
        )}
      </LocalSearchLayout>
      <LocalsBreadcrumbsBar filterObject={filterObject} />
    </>
  );
}
