import { parseISO } from 'date-fns';
import { useMemo, type ReactNode } from 'react';
import { hub } from 'core/hub';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { toDateString, type DateString } from 'core/time/days';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { DatePickerCarousel } from 'modules/ui/components/dates/DatePickerCarousel';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DesktopDateSelector.module.css';
import { NotAvailableBlock } from './NotAvailableBlock';
import { reportDate, reportDateClosed, reportDateToggle } from './selector-events';
import { SelectorDropdownButton } from './SelectorDropdownButton';
import selector from './Selector.module.css';

interface Props {
  experience: Experience;
  preferredHost?: ExperienceHost;
  selectedDate: DateString | null;
  /** No day is chosen, or one on which nothing can be booked. */
  isUnavailable: boolean;
  /** The days that can be chosen: those of all hosts. */
  availableDates: readonly DateString[];
  /** The days of the host for whom the guest came. */
  hostDays?: readonly DateString[];
  /** Days that get a dot. */
  markedDates?: readonly DateString[];
  /** Keeps the chosen day; without it, the page does. */
  onSelect?: (date: DateString) => void;
  /** Stands below the calendar. */
  children?: ReactNode;
  isOpen: boolean;
  toggle: (isOpen: boolean) => void;
}

const keepOnPage = (date: DateString) => hub.flux.actions.experiencefilter.setDate({ date });

export function DesktopDateSelector(props: Props) {
  const {
    experience,
    preferredHost,
    selectedDate,
    isUnavailable,
    availableDates,
    hostDays,
    markedDates,
    onSelect = keepOnPage,
    isOpen,
    toggle,
  } = props;
  const { t } = useTranslation();
  const writeDate = useDateText();
  const day = useMemo(() => (selectedDate ? parseISO(selectedDate) : undefined), [selectedDate]);
  const days = useMemo(() => [...new Set([...availableDates, ...(hostDays ?? [])])], [availableDates, hostDays]);

  const press = () => {
    reportDateToggle(!isOpen);
    toggle(!isOpen);
  };
  const close = () => {
    reportDateClosed();
    toggle(false);
  };
  const selectDate = (picked: Date) => {
    const date = toDateString(picked);
    // Others book too: the times of a day are asked for whenever it is chosen.
    void hub.flux.actions.experiences.fetchAvailableTimes(experience.id, date);
    onSelect(date);
    reportDate(picked, days);
    // On a day without the host, the others are offered below the calendar.
    if (!hostDays || hostDays.includes(date)) close();
  };
  return (
    <div className={selector.Selector} data-test-id="BookBlockDateSelector">
      <SelectorDropdownButton error={isUnavailable} isOpen={isOpen} onClick={press}>
        <CalendarIcon width={16} height={20} />
        {day ? writeDate(day, 'day') : t('UserEnvironment.DatePicker.selectDate')}
      </SelectorDropdownButton>
      <Popover noBackdrop name="datePopover" show={isOpen} className={styles.Popover} onClose={close}>
        <DatePickerCarousel startDate={day} availableDays={days} markedDays={markedDates} onSelectDate={selectDate} />
        {props.children}
        {preferredHost && day && isUnavailable && (
          <NotAvailableBlock experience={experience} preferredHost={preferredHost} selectedDate={toDateString(day)} />
        )}
      </Popover>
    </div>
  );
}
