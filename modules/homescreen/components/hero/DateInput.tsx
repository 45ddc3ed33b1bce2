/*
 * Shows the chosen days on a button and opens a calendar under it. The days live in FiltersStore
 * and only the open state is local. Both the date formatting and the calendar are loaded on
 * demand: until the first is there, the browser's own formatting holds the place, in UTC because a
 * date-only string is parsed as midnight UTC and would show the day before in zones west of it.
 */
import { lazy, Suspense, useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { importWithRetry } from 'core/browser/import-with-retry';
import type { Language } from 'core/i18n/languages';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { findFilter, type FilterUid } from 'modules/search/search-filters';
import { PanelButton } from './PanelButton';
import styles from './SearchBlock.module.css';

const ChosenDays = lazy(() => importWithRetry(() => import('./ChosenDays')));
/**
 * Named so that the button can call it when the pointer enters. The download then starts before
 * the press, and lazy finds the module already on its way.
 */
const loadPicker = () => importWithRetry(() => import('./SearchBlockDatePicker'));
const SearchBlockDatePicker = lazy(loadPicker);

/** A day as the browser writes it: as long as it will be once the code for that is there. */
const roughly = (day: DateString, language: Language) =>
  new Date(day).toLocaleDateString(language === 'en' ? 'en-GB' : language, { day: 'numeric', month: 'short', timeZone: 'UTC' });

/**
 * A missing filter and an empty value both become null, the one sign for "no day" that the code
 * below tests for.
 */
const useDay = (uid: FilterUid) =>
  useFluxStore(
    ['FiltersStore'],
    (flux) => (findFilter(flux.store('FiltersStore').getFilters().activeFilters, uid)?.value || null) as DateString | null,
  );

const reportOpening = () =>
  trackEvent(
    { type: 'click', id: 'homepage hero', subject: 'open date filter', valueString: 'open date filter' },
    { action: 'open date filter', label: 'homepage hero' },
  );

/** When the guest wants to go. A press outside the calendar, on this button too, applies what was picked. */
export function DateInput() {
  const { t, language } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const from = useDay('date.from');
  const to = useDay('date.to');
  // One day alone is enough to replace the prompt; the prompt shows only when both are null.
  const days = [from, to].filter((day) => day !== null);

  // A press while the calendar is open changes nothing here and reports no second opening. Closing
  // is left to the calendar's onClose.
  const open = () => {
    if (isOpen) return;
    setIsOpen(true);
    reportOpening();
  };
  return (
    <>
      <PanelButton
        data-test-id="openDatePicker"
        aria-label="open datepicker"
        isOpen={isOpen}
        isEmpty={days.length === 0}
        icon={<CalendarIcon width={21} height={21} className={styles.Icon} />}
        onPointerEnter={() => void loadPicker()}
        onClick={open}
      >
        {days.length ? (
          <Suspense fallback={days.map((day) => roughly(day, language)).join(' - ')}>
            <ChosenDays days={days} />
          </Suspense>
        ) : (
          t('Homepage.SearchBlock.enterDatePrompt')
        )}
      </PanelButton>
      {isOpen && (
        <Suspense fallback={null}>
          <SearchBlockDatePicker initialDateFrom={from} initialDateTo={to} onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </>
  );
}
