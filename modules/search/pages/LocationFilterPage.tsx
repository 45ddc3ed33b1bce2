/*
 * Takes a place for the search, either typed or picked from lists, and moves on with it. Typed
 * text goes through a deferred copy into the suggestions; while that copy is empty, nearby cities
 * and usual places are shown instead. Whichever way a place is found, by tap, by submitting the
 * form or by locating the guest, it ends in goToChosenLocation, which turns it into filters and
 * picks the next page by where this one was opened from.
 */
import { useDeferredValue, useEffect, useId, useState } from 'react';
import type { Subscription } from 'rxjs';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { toPatternPath } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { InstantConfirmationIcon } from 'modules/icons/components/InstantConfirmationIcon';
import { NearByIcon } from 'modules/icons/components/NearByIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Title } from 'modules/page/components/Title';
import type { LocationSuggestion } from 'modules/places/location-suggestion';
import { findNearByFactory, type NearbyFailure } from 'modules/search/nearby-search';
import { useNearbyCities } from 'modules/search/use-nearby-cities';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { platformTests } from 'platform/device';
import { searchIn, toSearchAddress, trackKeyword } from '../choose-location';
import { FoundPlaces } from '../components/location/FoundPlaces';
import { LocalsOrExperiencesSelector } from '../components/location/LocalsOrExperiencesSelector';
import { LocationListSkeleton } from '../components/location/LocationListSkeleton';
import { LocationSuggestionList } from '../components/location/LocationSuggestionList';
import { useLocationSuggestions, useUsualPlaces } from '../components/location/use-location-suggestions';
import screen from '../components/FilterScreen.module.css';
import styles from './LocationFilterPage.module.css';

/** Further away than this, the closest city is not where the guest is. */
const NEARBY = 40_000;

/** Steps back to where the search was opened, or home. */
const close = () => browserHistory.goBack();

/** From the navbar a place leads to its results; from elsewhere back home, where the search goes on. */
function goToChosenLocation(suggestion: LocationSuggestion, isFromNavbar: boolean) {
  const store = hub.flux.store('FiltersStore');
  const filters = searchIn(store.getFilters(), suggestion);
  if (suggestion.place) trackKeyword('submit', suggestion.place);
  // Here the filters travel in the address and the store isn't set. Because replace puts the
  // results where this page stood in the history, stepping back from them doesn't lead here again.
  if (isFromNavbar) return browserHistory.replace(toSearchAddress(filters, store.getSearchMode(), platformTests.isWebBuild()));
  // Set before navigating, so that the home page finds the new place in the store when it appears.
  hub.flux.actions.filters.setFilters(filters);
  // If home lies right beneath, going back uncovers it; replacing this page with '/' would then
  // leave home in the history twice in a row.
  const { under } = browserHistory.screen;
  if (under && toPatternPath(under.pathname) === '/') browserHistory.goBack();
  else browserHistory.replace('/');
}

/** "Where are you going?" on a phone. */
export default function LocationFilterPage() {
  const { t } = useTranslation();
  const headingId = useHeadingId();
  const fieldId = useId();
  const { state } = useLocation();
  const [typed, setTyped] = useState('');
  /** The letters don't wait for the list. */
  const listed = useDeferredValue(typed);
  const suggestions = useLocationSuggestions(listed);
  // A page opened without navigation state counts as not coming from the navbar.
  const choose = (suggestion: LocationSuggestion) => goToChosenLocation(suggestion, !!state?.navbar);

  // Starts out true, and only a failed lookup ends it here. After a successful one the skeleton
  // goes away through areKnown in PlacesToStartWith.
  const [isLocating, setIsLocating] = useState(true);
  // The void matters: an effect may return only a cleanup function or nothing, not a promise.
  useEffect(() => void hub.appServices.locationFunctions.getLocation().catch(() => setIsLocating(false)), []);

  return (
    <div className={screen.FilterScreen}>
      <Title>{t('Homepage.SearchBlock.placeholder')}</Title>
      <form
        className={styles.Header}
        onSubmit={(event) => {
          // Otherwise the browser would submit the form itself and load the page anew.
          event.preventDefault();
          // Searches for typed and not for listed, which may lag behind, so pressing enter right
          // after the last letter still uses the whole text. Without a match nothing happens.
          const [first] = suggestions.search(typed);
          if (first) choose(first);
        }}
      >
        <button type="button" className={styles.Back} aria-label={t('UserEnvironment.Common.back')} onClick={close}>
          <ChevronIcon direction="left" width={7} height={12} />
        </button>
        <h1 id={headingId} className="unseen">
          <label htmlFor={fieldId}>{t('Homepage.SearchBlock.placeholder')}</label>
        </h1>
        <input
          id={fieldId}
          type="text"
          enterKeyHint="search"
          autoComplete="off"
          // The page is there to type into.
          // oxlint-disable-next-line jsx-a11y/no-autofocus
          autoFocus
          className={styles.Field}
          placeholder={t('Homepage.SearchBlock.placeholder')}
          value={typed}
          onChange={({ target }) => setTyped(target.value)}
        />
      </form>
      <div className={screen.Body}>
        <LocalsOrExperiencesSelector
          mode={hub.flux.store('FiltersStore').getSearchMode()}
          onChange={(mode) => hub.flux.actions.filters.setSearchMode(mode)}
        />
        {listed ? (
          <FoundPlaces from={suggestions} typed={listed} onChoose={choose} />
        ) : (
          <PlacesToStartWith isLocating={isLocating} onChoose={choose} />
        )}
      </div>
    </div>
  );
}

interface StartProps {
  /** The places around may still come. */
  isLocating: boolean;
  onChoose: (suggestion: LocationSuggestion) => void;
}

/**
 * Stands in for the results until something is typed. The first letter that reaches listed
 * unmounts it, and the cleanup of its effect then also ends a running nearby search, so a late
 * city can't override what the guest is typing.
 */
function PlacesToStartWith({ isLocating, onChoose }: StartProps) {
  const { t } = useTranslation();
  const { cities, areKnown, canSearchNearby } = useNearbyCities();
  const { isRecent, load } = useUsualPlaces();
  // Kept in state so that the effect below depends on it: when another search replaces this one,
  // the cleanup unsubscribes from the earlier one.
  const [search, setSearch] = useState<Subscription>();
  const [isSearching, setIsSearching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Whoever leaves the page is taken nowhere by a city that is found later.
  useEffect(() => () => search?.unsubscribe(), [search]);

  // A city at 39,999 is chosen, one at 40,000 is not, and then the page simply stays. Hyphens in
  // the names become spaces, so "new-york" is handed on as "new york".
  const findNearBy = findNearByFactory((country, city, distanceTo) => {
    if (distanceTo < NEARBY) onChoose({ country: country.replaceAll('-', ' '), city: city.replaceAll('-', ' ') });
  });
  const searchNearby = () =>
    setSearch(
      findNearBy().subscribe({
        next: ({ loading }) => setIsSearching(loading),
        // An error ends the subscription, so no further next can report that loading is over.
        // Without clearing isSearching here, the button would stay disabled and the dots would go
        // on.
        error: ({ handle, failure }: NearbyFailure) => {
          console.log('error while doing findnearby', failure);
          setIsSearching(false);
          // After a failure the button remains only where canSearchNearby is true.
          setHasFailed(true);
          handle();
        },
      }),
    );

  // The order of the cases counts: a running search shows its dots even if cities are known, the
  // skeleton appears only while locating with no cities known yet, and otherwise the list is shown
  // with whatever cities there are.
  return (
    <>
      {(canSearchNearby || !hasFailed) && (
        <button type="button" className={styles.Nearby} disabled={isSearching} onClick={searchNearby}>
          <span className={styles.NearbyIcon}>
            <NearByIcon width={14} height={14} />
          </span>
          {t('UserEnvironment.LocationFilter.searchNearby')}
        </button>
      )}
      <hr className={styles.Rule} />
      {isSearching ? (
        <LoadingDots className={styles.Searching} />
      ) : isLocating && !areKnown ? (
        <LocationListSkeleton places={1} />
      ) : (
        <LocationSuggestionList
          title={t('UserEnvironment.LocationFilter.nearbyDestinations')}
          suggestions={cities}
          onChoose={onChoose}
        />
      )}
      <Loaded from={load} skeleton={<LocationListSkeleton />}>
        {(places) => (
          <LocationSuggestionList
            title={t(`UserEnvironment.LocationFilter.${isRecent ? 'recentSearches' : 'popularDestinations'}`)}
            icon={InstantConfirmationIcon}
            suggestions={places}
            onChoose={onChoose}
          />
        )}
      </Loaded>
    </>
  );
}
