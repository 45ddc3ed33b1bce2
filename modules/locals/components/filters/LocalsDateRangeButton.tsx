/*
 * Shows the dates of the search on a button and opens the date popover beneath it. The label is
 * read from the address, so it follows any navigation that changes the dates, while the open state
 * lives here and is handed down as onClose.
 */
import { lazy, Suspense, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { readSearchDates } from 'modules/locals/search-dates';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './LocalsDateRangeButton.module.css';

/**
 * Created once at module level: a lazy component made during rendering would be a new type each
 * time and would lose its state. The import starts when the popover is first opened.
 */
const LocalsDatePopover = lazy(() => importWithRetry(() => import('./LocalsDatePopover')));

/** When the guest travels, in wide windows. */
export function LocalsDateRangeButton() {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const [isOpen, setIsOpen] = useState(false);
  const { from, to } = readSearchDates(useLocation().search);
  // A missing day adds nothing to the list. Two days give "a - b", a single one stands without a
  // dash, and an empty list makes the button ask for a date.
  const days = [from, to].flatMap((day) => (day ? writeDate(day, 'short') : []));
  return (
    <div className={styles.DateRange}>
      <button type="button" className={styles.Button} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        <CalendarIcon width={20} height={24} className={styles.AgendaIcon} />
        <span>{days.length > 0 ? days.join(' - ') : t('UserEnvironment.DatePicker.selectDate')}</span>
        <ChevronIcon direction="bottom" width={9} height={5} className={styles.ButtonChevron} />
      </button>
      {isOpen && (
        <Suspense fallback={null}>
          <LocalsDatePopover className={styles.Popover} onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </div>
  );
}
