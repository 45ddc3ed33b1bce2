/*
 * Lays out a landing page for one theme from a search result and its filters. The hits of all
 * loaded pages are joined into one list, and whether that list is empty decides most of the page:
 * without hits only the header and the places to go are rendered. Interests are offered only if
 * the active filters are wide enough.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { getResultsTitle } from 'modules/discovery/landing-title';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { PassionCategoriesSection } from '../passions/PassionCategoriesSection';
import { LandingResultsBlock } from './LandingResultsBlock';
import type { LandingProps } from './landing-props';
import { PlacesToGo } from './PlacesToGo';
import { ThemeHeader } from './ThemeHeader';
import { TopSearchesBlock } from './TopSearchesBlock';

/** More than the page shows. */
const MORE_RESULTS = 16;

/**
 * Compared with the values of the tag filter's options, so they have to match those exactly.
 */
const WIDE_TAGS = ['things-to-do-today', 'things-to-do-in-2-days', 'things-to-do-in-3-days', 'things-to-do-on-the-weekend'];

/** Whether the theme is wide enough to offer something for every kind of traveller. */
const isOpenForPassions = ({ activeFilters }: SearchFilters) =>
  !!findFilter(activeFilters, 'activityType.activity')?.subOptions.some(({ value }) => value === 'tours') ||
  !!findFilter(activeFilters, 'tags.items[]')?.subOptions.some(({ value }) => WIDE_TAGS.includes(value));

/** One theme: a category, a kind of experience or a tag, at a place or anywhere. */
export function CategoryLanding({ result, filters, party }: LandingProps) {
  const { t } = useTranslation();
  const { country, city } = filters;
  // A missing total counts as 0, which leaves out the way to all results. With 16 results it is
  // left out too, with 17 it appears.
  const { pages, maxResults = 0 } = result;
  const hits = pages.flatMap(({ data }) => data);
  // Guards the pages[0]! below: a hit can only come from a page, so the first page exists whenever
  // this is true.
  const hasResults = hits.length > 0;
  return (
    <>
      <ThemeHeader result={result} />
      {hasResults && <TopSearchesBlock result={result} filters={filters} {...party} />}
      <PlacesToGo filters={filters} result={result} />
      {hasResults && isOpenForPassions(filters) && (
        <PassionCategoriesSection country={country ?? ''} city={city} aggregations={pages[0]!.aggregations} />
      )}
      {hasResults && (
        <LandingResultsBlock
          showHostsBlock
          experiences={hits}
          filters={filters}
          title={getResultsTitle(result)}
          seeAllTitle={maxResults > MORE_RESULTS ? t('UserEnvironment.Experiences.seeAll') : undefined}
          {...party}
        />
      )}
    </>
  );
}
