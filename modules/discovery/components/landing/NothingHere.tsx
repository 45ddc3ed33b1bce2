/*
 * Shown when a search finds nothing, with a title that depends on the reason. The approved
 * locations tell whether the place is about to open, and the filters tell whether the search was
 * narrowed.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { hasRefiningFilters } from 'modules/discovery/refining-filters';
import { isComingSoon } from 'modules/places/location-suggestion';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { getChosenDays } from 'modules/search/date-filter-text';
import type { SearchFilters } from 'modules/search/search-filters';
import { NoMoreResults } from '../results/NoMoreResults';
import styles from './NothingHere.module.css';

/** In place of results: a place that has none at all says why. */
export default function NothingHere({ filters }: { filters: SearchFilters }) {
  const { t } = useTranslation();
  const places = useApprovedLocations().data;
  // A place that is coming soon wins over narrowed filters. Page 2, refining filters or chosen
  // days give no title, since the place itself may well have hosts.
  const title = () => {
    if (isComingSoon(places, filters)) return t('Common.ComingSoon');
    const isNarrowed = (filters.page ?? 1) > 1 || hasRefiningFilters(filters) || !!getChosenDays(filters);
    return isNarrowed ? undefined : t('SearchResults.noHostsYet');
  };
  return (
    <div className={styles.NothingHere}>
      <NoMoreResults filters={filters} title={title()} />
    </div>
  );
}
