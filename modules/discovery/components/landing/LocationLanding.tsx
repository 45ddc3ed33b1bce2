/*
 * Lays out the landing page of a place, or of the whole world, from one search result. The hits of
 * all loaded pages feed the top searches, a short block of results and the host slider. Without
 * hits the top searches, interests and results are left out.
 */
import { useLocation } from 'core/navigation/router';
import { getResultsTitle } from 'modules/discovery/landing-title';
import { PassionCategoriesSection } from '../passions/PassionCategoriesSection';
import { ViewAllExperiences } from '../results/ViewAllExperiences';
import { LandingHostSlider } from './LandingHostSlider';
import { LandingResultsBlock } from './LandingResultsBlock';
import type { LandingProps } from './landing-props';
import { PlacesToGo } from './PlacesToGo';
import { ThemeHeader } from './ThemeHeader';
import { TopSearchesBlock } from './TopSearchesBlock';

/**
 * Used twice: as the number of results listed, and as the total above which the way to all
 * experiences appears.
 */
const FEW = 6;
const MOST_TOP_RESULTS = 10;

/** A city, a country or the whole world, with a little of everything. */
export function LocationLanding({ result, filters, party }: LandingProps) {
  const { country, city } = filters;
  const hits = result.pages.flatMap(({ data }) => data);
  const hasResults = hits.length > 0;
  // Only a path that ends here is the whole world; /experiences/italy/ is not. The theme header is
  // then left out, and the top searches carry the h1 in its place.
  const isWholeWorld = useLocation().pathname.endsWith('/experiences/');
  return (
    <>
      {!isWholeWorld && <ThemeHeader result={result} />}
      {hasResults && (
        <TopSearchesBlock
          headerTag={isWholeWorld ? 'h1' : undefined}
          result={result}
          filters={filters}
          limit={MOST_TOP_RESULTS}
          {...party}
        />
      )}
      <PlacesToGo filters={filters} result={result} />
      {hasResults && (
        <>
          <PassionCategoriesSection country={country ?? ''} city={city} aggregations={result.pages[0]!.aggregations} />
          <LandingResultsBlock experiences={hits.slice(0, FEW)} filters={filters} title={getResultsTitle(result)} {...party} />
        </>
      )}
      {(result.maxResults ?? 0) > FEW && <ViewAllExperiences city={city} country={country} />}
      <LandingHostSlider experiences={hits} filters={filters} />
    </>
  );
}
