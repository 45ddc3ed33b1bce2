/*
 * Shows the place held in the FiltersStore and offers the way to choose another. Wide layouts get
 * an input in the bar, and locking in a suggestion there loads the search code and runs it. That
 * code reads the store again instead of receiving the place, so the store must be up to date by
 * then. Mobile layouts get buttons that open the location filter page.
 */
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useFluxStore } from 'core/store/bindings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { formatLocationName } from 'modules/places/display-names';
import { LocationSearchInput } from 'modules/search/components/location/LocationSearchInput';
import { findShownDestination } from 'modules/search/destination-names';
import { platformTests } from 'platform/device';
import styles from './NavbarSearch.module.css';

/** Whoever chooses a place has fetched its rules already. */
const search = () =>
  void importWithRetry(() => import('./search-from-navbar')).then(({ searchFromNavbar }) => searchFromNavbar());

/** The place that is searched for, and the way to another one. Hosts have none on a phone. */
export function NavbarSearch({ isHost, isMobile }: { isHost: boolean; isMobile: boolean }) {
  // Read through the hook so that the bar is drawn again when the filters change. It stays above
  // the early return below, because hooks must run in the same order on each render.
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  const { country, city } = filters;
  // Applies to the web build only: a host with a narrow layout in the app build still gets the
  // trigger.
  if (isHost && isMobile && platformTests.isWebBuild()) return null;
  return (
    <div className={styles.NavbarSearch}>
      {isMobile ? (
        <MobileNavbarSearchTrigger country={country} city={city} />
      ) : (
        <LocationSearchInput
          inNavbar
          country={country}
          city={city}
          place={findShownDestination(filters)}
          onSuggestionLockIn={search}
        />
      )}
    </div>
  );
}

const openLocationFilter = () => browserHistory.push('/filter/location/', { modal: true, navbar: true });

function MobileNavbarSearchTrigger({ country, city }: { country: string | null; city: string | null }) {
  const { t } = useTranslation();
  // The back arrow needs country, city and the app build together. With a country alone, or in the
  // web build, the search icon is drawn instead. Both buttons open the same filter page.
  const leadsBack = !!country && !!city && platformTests.isAppBuild();
  return (
    <div className={styles.LocationSearchTrigger}>
      {leadsBack && (
        <button type="button" className={styles.Back} aria-label={t('UserEnvironment.Common.back')} onClick={openLocationFilter}>
          <ChevronIcon direction="left" width={7} height={12} />
        </button>
      )}
      <button type="button" className={styles.Place} onClick={openLocationFilter}>
        {!leadsBack && <SearchIcon className={styles.Icon} />}
        <span className={styles.Text}>
          {formatLocationName(city, country) ?? t('UserEnvironment.LocationSearchTrigger.startExploring')}
        </span>
      </button>
    </div>
  );
}
