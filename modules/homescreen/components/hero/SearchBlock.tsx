import { useRef, type SyntheticEvent } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useFluxStore } from 'core/store/bindings';
import { AllCities } from 'modules/places/components/AllCities';
import { toSearchAddress } from 'modules/search/choose-location';
import { LocationSearchInput } from 'modules/search/components/location/LocationSearchInput';
import { findShownDestination } from 'modules/search/destination-keywords';
import { SearchMode } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { DateInput } from './DateInput';
import { PeopleSelector } from './PeopleSelector';
import styles from './SearchBlock.module.css';

/** Goes to what the filters hold. Hosts can't be looked for everywhere at once. */
function search(event: SyntheticEvent) {
  event.preventDefault();
  const store = hub.flux.store('FiltersStore');
  const filters = store.getFilters();
  const mode = store.getSearchMode();
  const { country, city } = filters;

  const value = { destination: (city || country || 'global').toLowerCase(), mode };
  const valueString = JSON.stringify(value);
  const id = 'homepage hero';
  if (usesNewAnalytics()) NewAnalytics.event({ type: 'submit', subject: 'location search input', value, id, valueString });
  else Analytics.track(window.currentPageCategory, 'Filter destination', valueString);

  if (mode === SearchMode.LOCALS && !country && !city) return;
  browserHistory.push(toSearchAddress(filters, mode, window.innerWidth < 768));
}

/** Where, when and with whom: the way into the program. */
export function SearchBlock() {
  const { t } = useTranslation();
  const button = useRef<HTMLDivElement>(null);
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  const goOn = () => setTimeout(() => button.current?.querySelector('button')?.focus(), 500);
  return (
    <>
      <form className={styles.SearchBlock} onSubmit={search}>
        <div className={styles.Fields}>
          <LocationSearchInput
            isHeroInput
            className={styles.Place}
            country={filters.country}
            city={filters.city}
            place={findShownDestination(filters)}
            onSuggestionLockIn={goOn}
          />
          <DateInput />
          <PeopleSelector />
        </div>
        <div ref={button} className={styles.Submit}>
          <Button type="submit" gradient fullWidth size="L" data-test-id="SearchButton" aria-label="search for location">
            {t('Homepage.SearchBlock.search')}
          </Button>
        </div>
      </form>
      <Link to="/all-cities/" state={{ modal: true }} className={styles.AllCities}>
        {t('Homepage.SearchBlock.viewAllCities')}
      </Link>
      <AllCities notVisibleButInHtml withTours />
    </>
  );
}
