/*
 * Shows the chosen day on a button and a calendar in a popover beneath it. Days travel as date
 * strings outside and as Date objects inside: the string is parsed for the calendar and the
 * button's text, and a picked day is turned back before it is handed on. Whether the popover is
 * open is up to the caller.
 */
import { parseISO } from 'date-fns';
import { useMemo, type ReactNode } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString, type DateString } from 'core/time/days';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { DatePickerCarousel } from 'modules/ui/components/dates/DatePickerCarousel';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DesktopDateSelector.module.css';
import { SelectorDropdownButton } from './SelectorDropdownButton';
import selector from './Selector.module.css';
import type { ChoiceDoor } from './use-open-choice';

interface Props extends ChoiceDoor {
  selectedDate: DateString | null;
  /** No day is chosen, or one on which nothing can be booked. */
  isUnavailable: boolean;
  /** The days that can be chosen. */
  days: DateString[];
  /** Days that get a dot. */
  markedDates?: readonly DateString[];
  /**
   * Picking a day doesn't close the calendar; the caller does that, and may leave it open to show
   * something below.
   */
  onSelect: (date: DateString) => void;
  /** Stands below the calendar. */
  children?: ReactNode;
}

export function DesktopDateSelector(props: Props) {
  const { selectedDate, isUnavailable, days, markedDates, onSelect, isOpen, onTurn, onLeave } = props;
  const { t } = useTranslation();
  const writeDate = useDateText();
  // parseISO reads a plain date as midnight local time, whereas new Date would take it as UTC and
  // could show the day before in western time zones. The memo keeps the same Date object until the
  // string changes.
  const day = useMemo(() => (selectedDate ? parseISO(selectedDate) : undefined), [selectedDate]);
  return (
    <div className={selector.Selector} data-test-id="BookBlockDateSelector">
      <SelectorDropdownButton error={isUnavailable} isOpen={isOpen} onClick={onTurn}>
        <CalendarIcon width={16} height={20} />
        {day ? writeDate(day, 'day') : t('UserEnvironment.DatePicker.selectDate')}
      </SelectorDropdownButton>
      <Popover noBackdrop name="datePopover" show={isOpen} className={styles.Popover} onClose={onLeave}>
        <DatePickerCarousel
          startDate={day}
          availableDays={days}
          markedDays={markedDates}
          onSelectDate={(picked) => onSelect(toDateString(picked))}
        />
        {props.children}
      </Popover>
    </div>
  );
}
