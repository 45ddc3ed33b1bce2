import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { readSearchDates } from 'modules/locals/search-dates';
import { useSearchDates } from 'modules/locals/use-search-dates';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { DatePopover } from 'modules/search/components/dates/DatePopover';
import { getDaysText } from 'modules/search/date-filter-text';
import styles from './LocalsDateRangeButton.module.css';

/** When the guest travels, in wide windows. */
export function LocalsDateRangeButton() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const { from, to } = readSearchDates(useLocation().search);
  return (
    <div className={styles.DateRange}>
      <button type="button" className={styles.Button} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        <CalendarIcon width={20} height={24} className={styles.AgendaIcon} />
        <span>{from ? getDaysText(from, to) : t('UserEnvironment.DatePicker.selectDate')}</span>
        <ChevronIcon direction="bottom" width={9} height={5} className={styles.ButtonChevron} />
      </button>
      {isOpen && <Choice onClose={() => setIsOpen(false)} />}
    </div>
  );
}

function Choice({ onClose }: { onClose: () => void }) {
  const { from, to, isChanged, pick, clear, apply, applyToday, applyTomorrow } = useSearchDates();
  const closeAfter = (change: () => void) => () => {
    change();
    onClose();
  };
  return (
    <DatePopover
      noBackdrop
      className={styles.Popover}
      startDate={from}
      endDate={to}
      onSelectDate={pick}
      onClear={clear}
      onApply={closeAfter(() => isChanged && apply())}
      showAvailabilityOptions={{ show: true, showNow: false }}
      onClickToday={closeAfter(applyToday)}
      onClickTomorrow={closeAfter(applyTomorrow)}
    />
  );
}
