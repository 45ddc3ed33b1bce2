import clsx from 'clsx';
import { lazy, Suspense, useId, useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { findFilter, type FilterUid } from 'modules/search/search-filters';
import styles from './SearchBlock.module.css';

const ChosenDays = lazy(() => import('./ChosenDays'));
const loadPicker = () => import('./SearchBlockDatePicker');
const SearchBlockDatePicker = lazy(loadPicker);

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
  const { t } = useTranslation();
  const textId = useId();
  const [isOpen, setIsOpen] = useState(false);
  const from = useDay('date.from');
  const to = useDay('date.to');
  const days = [from, to].filter((day) => day !== null);

  const open = () => {
    if (isOpen) return;
    setIsOpen(true);
    reportOpening();
  };
  return (
    <>
      <button
        type="button"
        data-test-id="openDatePicker"
        aria-label="open datepicker"
        aria-describedby={textId}
        aria-expanded={isOpen}
        className={clsx(styles.Field, isOpen && styles.ButtonActive)}
        onPointerEnter={() => void loadPicker()}
        onClick={open}
      >
        <CalendarIcon width={21} height={21} className={styles.Icon} />
        <span id={textId} className={clsx(styles.Text, !days.length && styles.Empty)}>
          {days.length ? (
            <Suspense fallback={null}>
              <ChosenDays days={days} />
            </Suspense>
          ) : (
            t('Homepage.SearchBlock.enterDatePrompt')
          )}
        </span>
        <ChevronIcon
          direction="down"
          width={11}
          height={7}
          className={clsx(styles.Chevron, isOpen && styles.ChevronIconRotated)}
        />
      </button>
      {isOpen && (
        <Suspense fallback={null}>
          <SearchBlockDatePicker initialDateFrom={from} initialDateTo={to} onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </>
  );
}
