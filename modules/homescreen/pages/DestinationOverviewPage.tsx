/*
 * Turns the country and city of the address, plus the dates a guest has chosen, into one search
 * whose answer feeds the whole page. The header is worked out from that answer, the campaign link
 * and the place's name, so it can stand even when the search has failed. What follows depends on
 * the outcome: sections for what was found, a not-found status with other destinations, a hint to
 * drop the dates, or a way to try again.
 */
import { useMemo } from 'react';
import { searchOverview } from 'core/api/search';
import { useInView } from 'core/browser/use-in-view';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation, useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { OverviewSearchResult } from 'core/records/search';
import { useFluxStore } from 'core/store/bindings';
import { PassionCategoriesSection } from 'modules/discovery/components/passions/PassionCategoriesSection';
import { TopDestinations } from 'modules/discovery/components/places/TopDestinations';
import { NoMoreResults } from 'modules/discovery/components/results/NoMoreResults';
import { StatusCode } from 'modules/page/components/Head';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { findFilter, type FilterUid } from 'modules/search/search-filters';
import { useShownPlace } from 'modules/search/use-shown-place';
import { AllThingsToDoList } from '../components/overview/AllThingsToDoList';
import { OtherCitiesBlock } from '../components/overview/OtherCitiesBlock';
import { OverviewHeader } from '../components/overview/OverviewHeader';
import { OverviewHeadTags } from '../components/overview/OverviewHeadTags';
import { OverviewLocalGuides } from '../components/overview/OverviewLocalGuides';
import { OverviewReviews } from '../components/overview/OverviewReviews';
import { ThingsToDoTiles } from '../components/overview/ThingsToDoTiles';
import { TopCategoriesCarousel } from '../components/overview/TopCategoriesCarousel';
import { getOverviewHeaderContent, pickTopCategoryExperiences, type OverviewPlace } from '../overview';
import styles from './SectionedPage.module.css';

/**
 * The order counts: the page reads the first as the start and the second as the end.
 */
const DAYS: readonly FilterUid[] = ['date.from', 'date.to'];

const placeOverview = question(searchOverview);

/** A country or city, with the best of what can be done there. */
export default function DestinationOverviewPage() {
  const { t, language: lang } = useTranslation();
  const { search } = useLocation();
  const { country, city } = useParams();
  useShownPlace(country, city);
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  // Keeps the dates that have a value and drops all other filters, since the search below takes no
  // others. The same short list goes to the message about empty results.
  const activeFilters = filters.activeFilters.filter(({ uid, value }) => value && DAYS.includes(uid));
  const [dateFrom, dateTo] = DAYS.map((uid) => findFilter(activeFilters, uid)?.value?.toString());
  const { status, data, retry } = useLoad(placeOverview({ country, city, dateFrom, dateTo, lang }));
  // Waits only while there is nothing to show; a load that still has data leaves the page
  // standing.
  if (!data && status === LOADING_STATUS.LOADING) return <PageLoading />;

  // The city's name goes before the country's. With neither, the header falls back to the words of
  // the home page.
  const place = { country, city, destination: formatCityName(city) || formatCountryName(country) };
  const header = getOverviewHeaderContent(data?.content, search, place.destination, t);
  // Without data this is false, so a failed load isn't taken for an empty place.
  const isEmpty = data?.experiences.hits.total === 0;
  // Nothing found without a start date means that the place itself has nothing, which answers 404.
  // Nothing found from a chosen day on may just be the wrong day, so the page stays and offers to
  // reset the dates.
  const isUnknown = isEmpty && !dateFrom;
  return (
    <Page column="none" className={styles.SectionedPage}>
      <OverviewHeadTags {...header} />
      <OverviewHeader {...header} destination={place.destination} />
      {isUnknown ? <StatusCode code="404" /> : <ThingsToDoTiles place={place} />}
      {isUnknown && <TopDestinations />}
      {isEmpty && dateFrom && (
        <NoMoreResults filters={{ ...filters, activeFilters }} onClear={() => hub.flux.actions.filters.resetDates()} />
      )}
      {data ? <OverviewSections place={place} found={data} /> : <LoadFailed isMain retry={retry} />}
    </Page>
  );
}

function OverviewSections({ place, found }: { place: OverviewPlace; found: OverviewSearchResult }) {
  const { country, city } = place;
  const { hits, aggregations } = found.experiences;
  // Turns true once the end of the page is within 200 pixels of the window and stays so, which
  // puts off the other cities until a guest gets near them.
  const [watch, isAtEnd] = useInView({ rootMargin: '200px', triggerOnce: true });
  const party = {
    nrOfAdults: useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getAdults()),
    nrOfChildren: useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getChildren()),
  };
  // Picks again only when a new answer arrives, not when the party changes or the end comes into
  // view.
  const best = useMemo(() => pickTopCategoryExperiences(aggregations), [aggregations]);
  // The key on the reviews holds country and city, so going from Rome to Milan starts them afresh
  // instead of carrying over their state.
  return (
    <>
      <PassionCategoriesSection country={country ?? ''} city={city ?? null} aggregations={aggregations} />
      <TopCategoriesCarousel place={place} experiences={best} {...party} />
      <OverviewLocalGuides place={place} hosts={found.hosts.hits} />
      <AllThingsToDoList place={place} found={hits} {...party} />
      {hits.hits.length > 0 && (
        <OverviewReviews key={`${country}/${city}`} experiences={hits.hits} label={city || country || 'global'} />
      )}
      <div ref={watch}>{isAtEnd && country && <OtherCitiesBlock country={country} city={city} />}</div>
    </>
  );
}
