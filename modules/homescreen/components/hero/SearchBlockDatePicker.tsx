/*
 * Lets the guest pick a day or a range and writes the choice to the stores when the picker is
 * left. The picked days live in useDayRange, seeded from the two initial dates, and reach the
 * stores only through apply, which also reports them and closes. The quick options for now, today
 * and tomorrow go another way: they set an availability filter and close. A phone gets the overlay
 * and wider windows the popover, both fed by the same state and handlers.
 */
import { parseISO } from 'date-fns';
import { useEffect } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { trackEvent } from 'core/analytics/track-event';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { hub } from 'core/hub';
import { toDateString, type DateString } from 'core/time/days';
import { useNow } from 'core/time/use-now';
import { DatePopover } from 'modules/search/components/dates/DatePopover';
import { Availability } from 'modules/search/search-filters';
import { DatePickerOverlay } from 'modules/ui/components/dates/DatePickerOverlay';
import { useDayRange } from 'modules/ui/components/dates/use-day-range';
import styles from './SearchBlock.module.css';

interface Props {
  initialDateFrom: DateString | null;
  initialDateTo: DateString | null;
  onClose: () => void;
}

/**
 * parseISO reads a bare date as local midnight, while new Date would read it as UTC and show the
 * day before in zones west of Greenwich. A null becomes undefined, which stands for no day.
 */
const dayOf = (text: DateString | null) => (text ? parseISO(text) : undefined);

/**
 * A range and a single day are reported under different subjects and with different values, but
 * the label names the first day in both cases.
 */
function report(selectedFrom: DateString, selectedTo: DateString | null) {
  const label = `date selected: ${selectedFrom}`;
  if (selectedTo) {
    const value = { selectedFrom, selectedTo };
    const valueString = `selected dates from ${selectedFrom} to ${selectedTo}`;
    trackEvent(
      { type: 'click', subject: 'select date range filter', value, valueString },
      { action: 'select date filter', label, value },
    );
  } else {
    const value = { date: selectedFrom };
    const valueString = `selected date: ${selectedFrom}`;
    trackEvent(
      { type: 'click', subject: 'select date filter', value, valueString },
      { action: 'select date filter', label, value },
    );
  }
}

/** A day or a range of days. Every way out applies it. */
export default function SearchBlockDatePicker({ initialDateFrom, initialDateTo, onClose }: Props) {
  const { from, to, pick, clear } = useDayRange({ from: dayOf(initialDateFrom), to: dayOf(initialDateTo) });

  // With nothing picked, both dates are written as null, which is how a cleared choice reaches the
  // stores.
  const apply = () => {
    const selectedFrom = from ? toDateString(from) : null;
    const selectedTo = to ? toDateString(to) : null;
    hub.flux.actions.filters.setDates({ selectedFrom, selectedTo });
    // This store takes one date, so of a range from the 3rd to the 5th it gets the 3rd.
    hub.flux.actions.experiencefilter.setDate({ date: selectedFrom });
    // Clearing the dates is not reported, as report needs a first day.
    if (selectedFrom) report(selectedFrom, selectedTo);
    onClose();
  };
  // Returns the handler for one option. It calls onClose and not apply, so days picked in the
  // calendar are not written along with it.
  const choose = (availability: Availability) => () => {
    hub.flux.actions.filters.setAvailabilityFilter({ availability });
    onClose();
  };
  const quick = {
    showAvailabilityOptions: { show: true, showNow: false },
    onClickNow: choose(Availability.NOW),
    onClickToday: choose(Availability.TODAY),
    onClickTomorrow: choose(Availability.TOMORROW),
  };
  const isMobile = useIsMobile();
  const now = useNow();
  // The calendar, which has the focus, may reach below the window.
  useEffect(() => void document.activeElement?.scrollIntoView({ block: 'nearest', behavior: smoothly() }), []);
  if (isMobile) {
    return (
      <DatePickerOverlay
        {...quick}
        startDate={now}
        selectedFrom={from}
        selectedTo={to}
        onSelectDay={pick}
        resetDates={clear}
        onClose={apply}
      />
    );
  }
  return (
    <DatePopover
      {...quick}
      noBackdrop
      className={styles.Popover}
      startDate={from}
      endDate={to}
      onSelectDate={pick}
      onClear={clear}
      onApply={apply}
    />
  );
}
