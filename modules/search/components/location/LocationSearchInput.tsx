import clsx from 'clsx';
import {
  Suspense,
  lazy,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useId,
  useRef,
  useState,
  type FocusEvent,
  type KeyboardEvent,
} from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useClickOutside } from 'core/browser/use-click-outside';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { formatLocationName } from 'modules/places/display-names';
import type { LocationSuggestion } from 'modules/places/location-suggestion';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import type { LocationPanelHandle } from './LocationPanel';
import styles from './LocationSearchInput.module.css';

const loadPanel = () => importWithRetry(() => import('./LocationPanel'));
const LocationPanel = lazy(loadPanel);

interface Props {
  /** What is searched for now: names in lower case, or the name of a sight or region. */
  country?: string | null;
  city?: string | null;
  place?: string;
  /** As a pill of its own, or as one field among those of the home page's search. */
  inNavbar?: boolean;
  isHeroInput?: boolean;
  className?: string;
  /** A place was chosen: the filters hold it already. */
  onSuggestionLockIn: (city?: string | null, country?: string | null) => void;
}

/** "Where are you going?" On a phone it is a button that leads to a page of its own. */
export function LocationSearchInput(props: Props) {
  const { country, city, place, inNavbar, isHeroInput, className } = props;
  const { t } = useTranslation();
  const question = t('Homepage.SearchBlock.placeholder');
  const selected = formatLocationName(city, country, place);
  const look = clsx(styles.LocationSearchInput, inNavbar && styles.InNavbar, isHeroInput && styles.InHero, className);
  if (!useIsMobile()) return <LocationField {...props} question={question} selected={selected} className={look} />;
  return (
    <NavigationButton to={{ pathname: '/filter/location/', state: { modal: true } }} className={look}>
      <MarkerIcon className={styles.Icon} />
      <span className={clsx(styles.Text, !selected && styles.Empty)}>{selected ?? question}</span>
    </NavigationButton>
  );
}

interface FieldProps extends Props {
  question: string;
  selected?: string;
}

function LocationField({ country, city, place, inNavbar, className, question, selected, onSuggestionLockIn }: FieldProps) {
  const { t } = useTranslation();
  const panelId = useId();
  const box = useRef<HTMLDivElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const panel = useRef<LocationPanelHandle>(null);
  const openedAt = useRef('');
  const isTabbing = useRef(false);
  /** Somebody who types faster than the places come gets the first one as soon as they are there. */
  const isFirstWanted = useRef(false);
  /** The form around the field was to be submitted meanwhile: it has to know the place. */
  const isFormWaiting = useRef(false);
  /** Null while the panel is closed: then the field shows what is searched for. */
  const [typed, setTyped] = useState<string | null>(null);
  const isOpen = typed !== null;
  const [found, setFound] = useState<LocationSuggestion>();
  /** For scripts that read the field: where it would lead. */
  const meant = city || country ? { city, country } : typed ? found : undefined;
  /** The letters don't wait for the list. */
  const listed = useDeferredValue(typed);

  /** Whoever types on has changed their mind about what they were waiting for. */
  const write = (text: string) => {
    isFirstWanted.current = false;
    isFormWaiting.current = false;
    setTyped(text);
  };
  const open = () => {
    hub.appServices.locationFunctions.getLocation().catch(() => {}); // for lists of what is near
    openedAt.current = browserHistory.location.key;
    write('');
  };
  const close = () => {
    setTyped(null);
    field.current?.blur();
  };
  const onLockIn = ({ city: nextCity, country: nextCountry }: LocationSuggestion) => {
    close();
    onSuggestionLockIn(nextCity, nextCountry);
  };
  const lockFirstIn = () => {
    isFirstWanted.current = !panel.current?.lockFirstIn(typed ?? '');
    if (isFirstWanted.current || !isFormWaiting.current) return;
    isFormWaiting.current = false;
    field.current?.form?.requestSubmit();
  };
  /** The panel gives its handle anew whenever it is drawn, so also when the places have come. */
  const takePanel = (handle: LocationPanelHandle | null) => {
    panel.current = handle;
    if (handle && isFirstWanted.current) lockFirstIn();
  };

  const onFieldKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Enter') {
      event.preventDefault(); // a form around the field waits for its own button
      lockFirstIn();
    } else if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      panel.current?.enter(event.key === 'ArrowDown' ? 1 : -1);
    }
  };
  // Escape and Tab leave without a choice, unless Enter has made one. A click elsewhere makes one of what was typed, where
  // there is none yet.
  const onKeyDown = ({ key }: KeyboardEvent) => {
    isTabbing.current = key === 'Tab';
    if (key === 'Escape' && isOpen) close();
  };
  const onBlur = ({ relatedTarget }: FocusEvent) => {
    const isGone = isTabbing.current && relatedTarget && !box.current?.contains(relatedTarget);
    if (isGone && !isFirstWanted.current) setTyped(null);
  };
  useClickOutside(box, () => {
    if (!isOpen) return;
    const hasLeft = browserHistory.location.key !== openedAt.current; // the click led to another page
    if (typed && !selected && !hasLeft) lockFirstIn();
    if (!isFirstWanted.current || hasLeft) setTyped(null);
  });

  // A button that submits searches for what was typed, so the place has to be there before the button answers.
  const lockBeforeSubmit = useEffectEvent((event: MouseEvent) => {
    const button = event.target instanceof Element && event.target.closest<HTMLButtonElement>('[type=submit]');
    if (!typed || !button || box.current?.contains(button)) return;
    lockFirstIn();
    if (isFirstWanted.current && button.form === field.current?.form) {
      event.preventDefault();
      isFormWaiting.current = true;
    }
  });
  useEffect(() => {
    const onClick = (event: MouseEvent) => lockBeforeSubmit(event);
    window.addEventListener('click', onClick, true);
    return () => window.removeEventListener('click', onClick, true);
  }, []);

  return (
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions
    <div ref={box} className={clsx(className, isOpen && styles.Open)} onKeyDown={onKeyDown} onBlur={onBlur}>
      {!inNavbar && <MarkerIcon className={styles.Icon} />}
      <input
        ref={field}
        type="text"
        role="combobox"
        aria-expanded={isOpen}
        aria-controls={panelId}
        aria-haspopup="listbox"
        aria-label={question}
        autoComplete="off"
        spellCheck={false}
        className={styles.Text}
        data-test-id="LocationSearchInput"
        data-city={meant?.city}
        data-country={meant?.country}
        placeholder={selected ?? question}
        value={typed ?? selected ?? ''}
        onPointerEnter={() => void loadPanel()}
        onFocus={open}
        onChange={({ target }) => write(target.value)}
        onKeyDown={onFieldKeyDown}
      />
      {inNavbar && (
        <button
          type="button"
          className={styles.Search}
          aria-label={t('Homepage.SearchBlock.search')}
          onClick={() => (typed ? lockFirstIn() : field.current?.focus())}
        >
          <SearchIcon width={16} height={16} />
        </button>
      )}
      <div id={panelId}>
        {isOpen && listed !== null && (
          <Suspense fallback={null}>
            <LocationPanel
              ref={takePanel}
              typed={listed}
              selected={{ city, country, place }}
              onFind={setFound}
              onLockIn={onLockIn}
            />
          </Suspense>
        )}
      </div>
    </div>
  );
}
