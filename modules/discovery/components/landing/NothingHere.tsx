import { useTranslation } from 'core/i18n/use-translation';
import { isComingSoon } from 'modules/places/location-suggestion';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import type { SearchFilters } from 'modules/search/search-filters';
import { NoMoreResults } from '../results/NoMoreResults';
import styles from './NothingHere.module.css';

/** In place of results: a city that is yet to open says so. */
export default function NothingHere({ filters }: { filters: SearchFilters }) {
  const { t } = useTranslation();
  const places = useApprovedLocations().data;
  return (
    <div className={styles.NothingHere}>
      <NoMoreResults filters={filters} title={isComingSoon(places, filters) ? t('Common.ComingSoon') : undefined} />
    </div>
  );
}
