/*
 * Shows the current sort order and lets the guest change it. The order lives in the address and
 * not in state: a choice is tracked, written to the sort parameter, and comes back through the
 * location as the new value. Narrow screens get a native select and others a button with a
 * popover. Both take the same props, so tracking and the address are handled once, outside them.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { SortingType } from 'core/api/search-address';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { SortIcon } from 'modules/icons/components/SortIcon';
import { SORTING_OPTIONS, getSortingLabel } from 'modules/search/sorting';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './SortingControl.module.css';

/** The order of the results, as the address has it. */
function useSortingParam() {
  const { pathname, search } = useLocation();
  const query = new URLSearchParams(search);
  const asked = query.get('sort');
  // A missing or unknown sort value in the address falls back to the default, so the controls get
  // a type that is among the options or the default.
  const value = SORTING_OPTIONS.find(({ type }) => type === asked)?.type ?? SortingType.DEFAULT;
  const setSorting = (type: SortingType) => {
    // Changes the query parsed in this render, so the other parameters stay in the address.
    query.set('sort', type);
    // Replaces the history entry instead of adding one: after trying three orders, one step back
    // leads to the page before and not to an earlier order.
    browserHistory.replace(`${pathname}?${query}`);
  };
  return [value, setSorting] as const;
}

const reportOpening = () =>
  trackEvent(
    { type: 'click', subject: 'Search page', valueString: 'Sort by' },
    { category: 'Search page', action: 'click sort by', label: 'Sort by' },
  );

const reportChoice = (type: SortingType) =>
  trackEvent(
    { type: 'submit', subject: 'Search page', valueString: `Sort by ${type}` },
    { category: 'Search page', action: type, label: 'Sort by' },
  );

/** Puts the results in another order: with the phone's own list on narrow screens. */
export function SortingControl() {
  const [value, setSorting] = useSortingParam();
  const choose = (type: SortingType) => {
    reportChoice(type);
    setSorting(type);
  };
  // These are two component types, so crossing the mobile width mounts the other one, and a
  // popover that was open is forgotten.
  const Control = useIsMobile() ? SortingSelect : SortingPopover;
  return <Control value={value} onChange={choose} onClick={reportOpening} />;
}

interface ControlProps {
  value: SortingType;
  onChange: (type: SortingType) => void;
  onClick: () => void;
}

/** What the results are sorted by. The usual order needs no name: then it says what the control is for. */
function CurrentSorting({ value }: { value: SortingType }) {
  const { t } = useTranslation();
  return (
    <>
      <SortIcon />
      {value === SortingType.DEFAULT ? t('SearchPage.sorting.placeholder') : getSortingLabel(value)}
      <ChevronIcon direction="bottom" width={11} height={7} />
    </>
  );
}

/**
 * The browser fires a change only when another option is picked, so choosing the current order
 * again neither reports nor navigates.
 */
function SortingSelect({ value, onChange, onClick }: ControlProps) {
  // While the default is chosen, its option bears the placeholder text, like the trigger. Once
  // another order is chosen, the default is listed under its own label.
  const { t } = useTranslation();
  return (
    <div className={styles.Trigger}>
      <CurrentSorting value={value} />
      <select
        className={styles.Select}
        aria-label={t('SearchPage.sorting.placeholder')}
        value={value}
        onClick={onClick}
        onChange={(event) => onChange(event.target.value as SortingType)}
      >
        {SORTING_OPTIONS.map(({ type, label }) => (
          <option key={type} value={type}>
            {type === value && type === SortingType.DEFAULT ? t('SearchPage.sorting.placeholder') : label}
          </option>
        ))}
      </select>
    </div>
  );
}

function SortingPopover({ value, onChange, onClick }: ControlProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    setIsOpen(!isOpen);
    onClick();
  };
  // The event that closes the popover goes no further up, so handlers on parent elements do not
  // react to it as well.
  const close = (event: Event) => {
    event.stopPropagation();
    setIsOpen(false);
  };
  // Unlike the select, this also runs for the option that is already current: the choice is
  // reported and the same order is written to the address again. The popover has to be closed
  // here, as a new value alone does not close it.
  const choose = (type: SortingType) => {
    setIsOpen(false);
    onChange(type);
  };
  return (
    <div className={styles.Container}>
      <button type="button" className={styles.Trigger} aria-expanded={isOpen} onClick={toggle}>
        <CurrentSorting value={value} />
      </button>
      <Popover show={isOpen} noBackdrop name="sortingPopver" className={styles.Popover} onClose={close}>
        <h4 className={styles.PopoverHeader}>{withColon(t('SearchPage.sorting.placeholder'))}</h4>
        <ul className={styles.Options}>
          {SORTING_OPTIONS.map(({ type, label }) => (
            <li key={type}>
              <button type="button" className={styles.ListItem} aria-current={type === value} onClick={() => choose(type)}>
                {label}
                {type === value && <CheckmarkIcon />}
              </button>
            </li>
          ))}
        </ul>
      </Popover>
    </div>
  );
}
