/*
 * Turns typed text into a located place. The parent owns the text: each change goes out through
 * onType, comes back as value and makes usePlaceSuggestions look for places. Choosing one reports
 * its short name at once and its coordinates later, when locatePlace has answered. In between, a
 * ref remembers which choice still counts, so that a late answer can't overrule newer input. Focus
 * stays in the text field throughout; the keys only move an index through the list.
 */
import clsx from 'clsx';
import { useId, useRef, useState, type KeyboardEvent } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { usePlaceSuggestions } from 'modules/maps/use-place-suggestions';
import { useCountries } from 'modules/places/use-countries';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { locatePlace, type PlaceAddress, type SuggestedPlace } from 'platform/places';
import styles from './PlaceAutocomplete.module.css';
import { PlaceTypeIcon } from './PlaceTypeIcon';

interface Props {
  placeholder: string;
  /** "(cities)", "address", or kinds of places. */
  types: readonly string[];
  /** The English name of the country to stay in. */
  country?: string | null;
  value: string;
  /** Hears every text: what is typed, and the short name of what is chosen. */
  onType: (text: string) => void;
  /** Hears where the chosen place is. */
  onLocate: (place: { address: PlaceAddress; lat: number; lng: number }) => void;
}

/** A field that finds places while somebody types. */
export function PlaceAutocomplete({ placeholder, types, country, value, onType, onLocate }: Props) {
  const { t } = useTranslation();
  const id = useId();
  const field = useRef<HTMLInputElement>(null);
  // Stays undefined without a country or when no name matches exactly; the search then carries no
  // country code. A change of country alone doesn't search again, as the hook asks only when the
  // text changes.
  const countryCode = useCountries().find(({ name }) => name === country)?.countryCode;
  const { places, isAnswered } = usePlaceSuggestions(value, { types, countryCode });
  const [isOpen, setIsOpen] = useState(false);
  const [active, setActive] = useState(0);
  /** The place that was chosen last: where an earlier one is doesn't matter any more. */
  const chosen = useRef<string>(undefined);
  // Open is only the wish to see the list; without places there is nothing to show. The places may
  // still be those of the text before, until new ones arrive.
  const isListed = isOpen && places.length > 0;
  // Waits for the answer to this very text, so the message doesn't flash up while somebody types.
  // An empty field counts as answered at first, hence the check of value. A search that failed is
  // answered with no places and shows the same message.
  const isNothingFound = isOpen && !!value && isAnswered && places.length === 0;

  function type(text: string) {
    // Whatever is typed after a choice makes that choice void, so coordinates that are still on
    // their way are dropped.
    chosen.current = undefined;
    setIsOpen(true);
    setActive(0);
    onType(text);
  }

  function clear() {
    // Goes through type, so that clearing also voids a pending choice. The click took the focus to
    // the button, which is why the field gets it back.
    type('');
    field.current?.focus();
  }

  async function choose(place: SuggestedPlace) {
    // Has to be set before the wait below, which compares against it.
    chosen.current = place.id;
    setIsOpen(false);
    setActive(0);
    // Calls onType and not type, which would forget the choice again and reopen the list.
    onType(place.name);
    try {
      const located = await locatePlace(place.id);
      // Choose A, then B before A is located: the ref holds B, so the answer for A is ignored and
      // only B is reported.
      if (chosen.current === place.id) onLocate(located);
    } catch (failure) {
      console.warn(failure); // the name stays, at the place that was there before
    }
  }

  function onKeyDown(event: KeyboardEvent) {
    // Only an open list uses up the key. A second Escape finds it closed and travels on to
    // whatever surrounds the field.
    if (event.key === 'Escape' && isListed) {
      event.stopPropagation(); // the dialog around it stays
      setIsOpen(false);
    }
    if (places.length === 0) return;
    if (event.key === 'Enter') {
      // Keeps Enter from submitting a form around the field. With the list open it chooses the
      // active place, otherwise it opens the list.
      event.preventDefault();
      if (isListed) void choose(places[active]!);
      setIsOpen(!isListed);
    } else if (event.key === 'ArrowUp' || event.key === 'ArrowDown') {
      event.preventDefault();
      setIsOpen(true);
      // Stops at both ends instead of going round. With three places, down from 2 gives 3 and is
      // held at 2; up from 0 gives -1 and is held at 0.
      setActive(Math.min(Math.max(active + (event.key === 'ArrowUp' ? -1 : 1), 0), places.length - 1));
    }
  }

  return (
    <div className={styles.SearchInputContainer}>
      <div className={clsx(styles.Field, isOpen && styles.SearchInputFocussed)}>
        <SearchIcon width={21} height={21} className={styles.SearchIcon} />
        <TextInput
          ref={field}
          type="text"
          role="combobox"
          autoComplete="off"
          spellCheck={false}
          aria-label={placeholder}
          aria-expanded={isListed}
          aria-controls={`${id}list`}
          aria-activedescendant={isListed ? `${id}place${active}` : undefined}
          className={styles.SearchInput}
          placeholder={placeholder}
          value={value}
          onFocus={({ currentTarget }) => {
            currentTarget.scrollIntoView({ behavior: smoothly() });
            setIsOpen(true);
          }}
          onBlur={() => setIsOpen(false)}
          onChange={({ target }) => type(target.value)}
          onKeyDown={onKeyDown}
        />
        {!!value && places.length > 0 && (
          <button type="button" className={styles.Clear} aria-label={t('UserEnvironment.DatePicker.reset')} onClick={clear}>
            <CrossIcon width={16} height={16} />
          </button>
        )}
      </div>
      {isListed && (
        <div
          ref={(list) => list?.scrollIntoView?.({ block: 'nearest' })}
          id={`${id}list`}
          role="listbox"
          tabIndex={-1}
          aria-label={placeholder}
          className={styles.PredictionsList}
        >
          {places.map((place, i) => (
            // oxlint-disable-next-line jsx-a11y/click-events-have-key-events -- the field has the keys
            <div
              key={place.id}
              id={`${id}place${i}`}
              role="option"
              tabIndex={-1}
              aria-selected={i === active}
              className={clsx(styles.PredictionsListItem, i === active && styles.PredictionsListItemActive)}
              onMouseDown={(event) => event.preventDefault()} // the field keeps the focus
              onClick={() => void choose(place)}
            >
              <span className={styles.PlaceIcon}>
                <PlaceTypeIcon place={place} />
              </span>
              <span className={styles.PredictionsListItemText}>{place.description}</span>
            </div>
          ))}
        </div>
      )}
      <div role="alert">
        {isNothingFound && (
          <FieldError className={styles.Error}>{t('UserEnvironment.LocationSelector.couldNotFindLocationTryAgain')}</FieldError>
        )}
      </div>
    </div>
  );
}
