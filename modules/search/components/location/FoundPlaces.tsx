/*
 * Passes a load of suggestions to Loaded together with what to show in its place: a skeleton, a
 * message for an empty result, or the list that reports a choice through onChoose.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Load } from 'core/store/load-entry';
import { Loaded } from 'modules/page/components/Loaded';
import type { LocationSuggestion } from 'modules/places/location-suggestion';
import styles from './FoundPlaces.module.css';
import { LocationListSkeleton } from './LocationListSkeleton';
import { LocationSuggestionList } from './LocationSuggestionList';

interface Props {
  from: Load<LocationSuggestion[]>;
  /**
   * Used to mark the letters in the names. It doesn't filter `from`, which has to hold the matches
   * already.
   */
  typed: string;
  onChoose: (suggestion: LocationSuggestion) => void;
}

/** The places that a typed text may mean. */
export function FoundPlaces({ from, typed, onChoose }: Props) {
  const { t } = useTranslation();
  // The status role lets screen readers announce the empty result while the focus stays in the
  // text field.
  const nothing = (
    <p role="status" className={styles.Nothing}>
      {t('Forms.Errors.nothingFound')}
    </p>
  );
  return (
    <Loaded from={from} skeleton={<LocationListSkeleton />} empty={nothing}>
      {(suggestions) => <LocationSuggestionList suggestions={suggestions} typed={typed} onChoose={onChoose} />}
    </Loaded>
  );
}
