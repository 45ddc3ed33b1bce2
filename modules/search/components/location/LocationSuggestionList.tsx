/*
 * Renders suggestions as a listbox of buttons that works with mouse and keyboard. The list keeps
 * no state of its own: the arrow keys read the options from the DOM and move the real focus, and a
 * click hands the whole suggestion to onChoose. The text field's panel uses the same focusOption
 * to send the keyboard in from outside.
 */
import { useId, type ComponentType, type KeyboardEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { IconProps } from 'modules/icons/Icon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { formatLocationName } from 'modules/places/display-names';
import type { LocationSuggestion } from 'modules/places/location-suggestion';
import styles from './LocationSuggestionList.module.css';

interface Props {
  title?: string;
  suggestions: readonly LocationSuggestion[];
  /**
   * Stands before every place in the list. Without one the marker is drawn, at 15 by 18; any other
   * icon gets 9 by 12.
   */
  icon?: ComponentType<IconProps>;
  /** What was typed: it is marked in the names. */
  typed?: string;
  onChoose: (suggestion: LocationSuggestion) => void;
}

/** Moves the focus within a list, from its end to its beginning and back. */
export function focusOption(list: HTMLElement | null, from: number, step: 1 | -1) {
  // Options are looked up at each call, so the order is that of the DOM and a redrawn list needs
  // no bookkeeping. The element may also be a wrapper around the list, as the selector searches at
  // any depth.
  const options = list?.querySelectorAll<HTMLElement>('[role=option]') ?? [];
  // A `from` of -1 means that no option is current: going down then lands on the first, (-1 + 1 +
  // 5) % 5 = 0, and going up on the last, (0 - 1 + 5) % 5 = 4. Adding the length keeps the
  // remainder from being negative. Without options the index is NaN, and nothing gets the focus.
  options[(Math.max(from, step > 0 ? -1 : 0) + step + options.length) % options.length]?.focus();
}

function onKeyDown(event: KeyboardEvent<HTMLDivElement>) {
  if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return;
  // Otherwise the arrow keys would scroll the page along with the focus.
  event.preventDefault();
  // The focused button is the event's target. If the listbox itself has the focus, indexOf gives
  // -1, which focusOption takes as a start from outside.
  const options = [...event.currentTarget.querySelectorAll('[role=option]')];
  focusOption(event.currentTarget, options.indexOf(event.target as Element), event.key === 'ArrowDown' ? 1 : -1);
}

/** Places to choose from, with a heading of their own when they need one. */
export function LocationSuggestionList({ title, suggestions, icon, typed, onChoose }: Props) {
  const { t } = useTranslation();
  const titleId = useId();
  // An empty list leaves no heading or empty listbox behind. This has to stay below the hooks,
  // which must run on every render.
  if (suggestions.length === 0) return null;
  return (
    <section className={styles.LocationSuggestions} data-test-id="CitySuggestionsList">
      {title && (
        <h2 id={titleId} className={styles.Title}>
          {title}
        </h2>
      )}
      <div
        role="listbox"
        tabIndex={-1}
        aria-label={title ? undefined : t('UserEnvironment.LocationFilter.exploreTavendi')}
        aria-labelledby={title && titleId}
        onKeyDown={onKeyDown}
      >
        {suggestions.map((suggestion, at) => (
          <LocationSuggestionItem
            key={suggestion.place ?? `${suggestion.city}-${suggestion.country}`}
            {...{ suggestion, icon, typed, onChoose }}
            isStop={at === 0}
          />
        ))}
      </div>
    </section>
  );
}

interface ItemProps extends Pick<Props, 'icon' | 'typed' | 'onChoose'> {
  suggestion: LocationSuggestion;
  /** Tab stops once in a list; the arrow keys lead on. */
  isStop: boolean;
}

function LocationSuggestionItem({ suggestion, icon: Icon = MarkerIcon, typed, onChoose, isStop }: ItemProps) {
  const { t } = useTranslation();
  // distanceTo is divided by 1000 and rounded up for display, so 1200 reads "2 km"; when it is
  // zero or missing, no distance is shown.
  const { city, country, place, distanceTo, isComingSoon } = suggestion;
  return (
    <button
      type="button"
      role="option"
      tabIndex={isStop ? 0 : -1}
      aria-selected={false}
      className={styles.LocationSuggestion}
      data-city={city}
      data-country={country}
      data-place={place}
      onClick={() => onChoose(suggestion)}
    >
      <span className={styles.LocationFilterSuggestionIcon}>
        <Icon width={Icon === MarkerIcon ? 15 : 9} height={Icon === MarkerIcon ? 18 : 12} />
      </span>
      <span className={styles.Name}>
        <Marked text={formatLocationName(city, country, place) ?? ''} typed={typed} />
      </span>
      {!!distanceTo && <span className={styles.Distance}>{Math.ceil(distanceTo / 1000)} km</span>}
      {isComingSoon && <span className={styles.ComingSoon}>{t('Common.ComingSoon')}</span>}
    </button>
  );
}

/** A name in which the typed letters stand out. */
function Marked({ text, typed = '' }: { text: string; typed?: string }) {
  // Blank text gives -1, since searching for an empty string would match at 0. A place can also be
  // listed without the letters being in its name; it then stays unmarked.
  const at = typed.trim() ? text.toLowerCase().indexOf(typed.trim().toLowerCase()) : -1;
  if (at < 0) return text;
  // The end counts the trimmed text: " ro" in "Rome" gives 0 to 2, so "Ro" is bold in the name's
  // own capitals. A second occurrence isn't marked.
  const end = at + typed.trim().length;
  return (
    <>
      {text.slice(0, at)}
      <b>{text.slice(at, end)}</b>
      {text.slice(end)}
    </>
  );
}
