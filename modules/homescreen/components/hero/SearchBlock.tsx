/*
 * Draws the hero's search form and sends the guest on to the results. The place, date and people
 * inputs sit in one form whose submit handler reads nothing from the form itself: the search
 * module takes its values from the filters store. That module is imported on demand, once ahead of
 * time after the first render and again on submit. Below the form, a link opens the list of cities
 * as a modal.
 */
import { useEffect, useRef, type SyntheticEvent } from 'react';
import { isFocusLost } from 'core/browser/focus-heading';
import { importWithRetry } from 'core/browser/import-with-retry';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { useQueryValues } from 'core/navigation/router';
import { useFluxStore } from 'core/store/bindings';
import { LocationSearchInput } from 'modules/search/components/location/LocationSearchInput';
import { findShownDestination } from 'modules/search/destination-names';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { DateInput } from './DateInput';
import { PeopleSelector } from './PeopleSelector';
import styles from './SearchBlock.module.css';

/**
 * Shared by the early load and the submit. A module that has loaded is evaluated only once, so the
 * second import reuses it.
 */
const loadRules = () => importWithRetry(() => import('./search-from-hero'));

function search(event: SyntheticEvent) {
  // Without this the browser would submit the form itself and reload the page, and the pending
  // import would be lost.
  event.preventDefault();
  void loadRules().then(({ searchFromHero }) => searchFromHero());
}

/** Where, when and with whom: the way into the program. */
export function SearchBlock() {
  const { t } = useTranslation();
  // Lets goOn find the submit button within this form. The ref is null once the form is unmounted,
  // so a timer that fires later focuses nothing.
  const form = useRef<HTMLFormElement>(null);
  // Carried over to the link to the cities, so that it survives the change of page.
  const company = useQueryValues().get('company');
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  useEffect(() => void loadRules(), []); // what takes a press is drawn before it
  /** Unless somebody has gone on by themselves. */
  const goOn = () => setTimeout(() => isFocusLost() && form.current?.querySelector<HTMLElement>('[type=submit]')?.focus(), 500);
  return (
    <>
      <form ref={form} className={styles.SearchBlock} onSubmit={search}>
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
        <Button
          type="submit"
          gradient
          size="L"
          className={styles.Submit}
          data-test-id="SearchButton"
          aria-label="search for location"
        >
          {t('Homepage.SearchBlock.search')}
        </Button>
      </form>
      <Link to={withQueryValues('/all-cities/', { company })} state={{ modal: true }} className={styles.AllCities}>
        {t('Homepage.SearchBlock.viewAllCities')}
      </Link>
    </>
  );
}
