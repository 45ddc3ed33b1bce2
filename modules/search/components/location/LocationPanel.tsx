import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import { InstantConfirmationIcon } from 'modules/icons/components/InstantConfirmationIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { isSamePlace, type LocationSuggestion } from 'modules/places/location-suggestion';
import { searchIn, trackKeyword } from 'modules/search/choose-location';
import { FoundPlaces } from './FoundPlaces';
import { LocalsOrExperiencesSelector } from './LocalsOrExperiencesSelector';
import { LocationListSkeleton } from './LocationListSkeleton';
import styles from './LocationPanel.module.css';
import { LocationSuggestionList, focusOption } from './LocationSuggestionList';
import { useLocationSuggestions, useUsualPlaces } from './use-location-suggestions';

/** What the text field above the panel asks of it. */
export interface LocationPanelHandle {
  /**
   * Makes the first place that the text may mean what is searched for; without a text, the first of the list. False when that
   * can't be told yet, as the places are on their way.
   */
  lockFirstIn: (text: string) => boolean;
  /** Takes the keyboard into the list, to the place after (or before) the one that is searched for. */
  enter: (step: 1 | -1) => void;
}

interface Props {
  ref: Ref<LocationPanelHandle>;
  typed: string;
  selected: LocationSuggestion;
  /** Told what the text means most likely, if anything. */
  onFind: (first?: LocationSuggestion) => void;
  /** The filters hold the choice already. */
  onLockIn: (suggestion: LocationSuggestion) => void;
}

/** What hangs under the field for a place: what to look for there, and the places themselves. */
export default function LocationPanel({ ref, typed, selected, onFind, onLockIn }: Props) {
  const { t } = useTranslation();
  const box = useRef<HTMLDivElement>(null);
  const mode = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getSearchMode());
  const found = useLocationSuggestions(typed);
  const { isRecent, load } = useUsualPlaces();
  const hasFoundNothing = found.status === LOADING_STATUS.LOADED && found.data.length === 0;
  const shown = found.data.length > 0 ? found.data : load.data;

  const [first] = found.data;
  useEffect(() => onFind(first), [onFind, first]);

  const lockIn = (suggestion: LocationSuggestion) => {
    const filters = hub.flux.store('FiltersStore').getFilters();
    hub.flux.actions.filters.setFilters(searchIn(filters, suggestion));
    if (suggestion.place) trackKeyword('click', suggestion.place);
    onLockIn(suggestion);
  };

  useImperativeHandle(ref, () => ({
    lockFirstIn: (text) => {
      if (text && isPending(found.status)) return false;
      const [wanted] = text ? found.search(text) : shown;
      if (wanted) lockIn(wanted);
      return true;
    },
    enter: (step) =>
      focusOption(
        box.current,
        shown.findIndex((one) => isSamePlace(one, selected)),
        step,
      ),
  }));

  return (
    <div ref={box} className={styles.LocationPanel}>
      <LocalsOrExperiencesSelector mode={mode} onChange={(chosen) => hub.flux.actions.filters.setSearchMode(chosen)} />
      {typed && <FoundPlaces from={found} typed={typed} onChoose={lockIn} />}
      {(!typed || hasFoundNothing) && (
        <Loaded from={load} skeleton={<LocationListSkeleton />}>
          {(places) => (
            <LocationSuggestionList
              title={t(`UserEnvironment.LocationFilter.${isRecent ? 'recentSearches' : 'popularDestinations'}`)}
              icon={isRecent ? InstantConfirmationIcon : undefined}
              suggestions={places}
              onChoose={lockIn}
            />
          )}
        </Loaded>
      )}
    </div>
  );
}
