/*
 * Lists the months from `startDate` downwards, four at first and two more at a time, by button or
 * by arrow key. The selection belongs to the caller, while the number of months is kept here.
 * `useDayKeys` supplies the tab stop and the props of the grid, among them the ref whose children
 * are measured for the opening position, so the months must stay direct children of that element.
 */
import { clsx } from 'clsx';
import { addMonths, differenceInCalendarMonths, format } from 'date-fns';
import { memo, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { DateString } from 'core/time/days';
import { PlusIcon } from 'modules/icons/components/PlusIcon';
import { getWeekdays, toLookup } from './calendar';
import { useDayKeys } from './use-day-keys';
import { CalendarMonth } from './CalendarMonth';
import styles from './DateRangePicker.module.css';

interface Props {
  /** A day of the first month. */
  startDate: Date;
  /** The start of the range, or the single chosen day: then it is the end too. */
  selectedFrom?: Date;
  selectedTo?: Date;
  availableDays?: DateString[];
  onSelectDay: (day: Date) => void;
  className?: string;
}

/** The months one below the other, to be scrolled through. */
export const DateRangePicker = memo(function DateRangePicker(props: Props) {
  const { startDate, selectedFrom, selectedTo, availableDays, onSelectDay, className } = props;
  const { t, dateLocale: locale } = useTranslation();
  const [amountOfMonths, setAmountOfMonths] = useState(4);
  const scroller = useRef<HTMLDivElement>(null);
  const available = toLookup(availableDays);
  const showMore = () => setAmountOfMonths((amount) => amount + 2);
  // The first month counts too: four months from January end in April.
  const last = addMonths(startDate, amountOfMonths - 1);
  const { tabStop, grid } = useDayKeys({
    initial: selectedFrom ?? startDate,
    earliest: startDate,
    from: startDate,
    to: last,
    // Only a day past the last drawn month adds months; moving among those already there changes
    // nothing.
    show: (day) => differenceInCalendarMonths(day, last) > 0 && showMore(),
  });

  // Counts the months down to the chosen day, so March to May gives 2, and an earlier day gives 0.
  // The ref keeps the value of the first render.
  const opening = useRef(selectedFrom ? Math.max(differenceInCalendarMonths(selectedFrom, startDate), 0) : 0);
  // A layout effect runs before the browser paints, so the list does not visibly jump.
  useLayoutEffect(() => {
    const tops = [...grid.ref.current!.children].map((month) => month.getBoundingClientRect().top);
    // Tops are relative to the window, so the first is subtracted: 100, 420 and 740 with an index
    // of 2 scroll to 640. An index beyond the drawn months falls back to the last one.
    scroller.current!.scrollTop = (tops[opening.current] ?? tops.at(-1)!) - tops[0]!;
    // oxlint-disable-next-line react/exhaustive-deps -- once
  }, []);

  return (
    <div className={clsx(styles.DateRangePicker, className)}>
      <div className={styles['DateRangePicker-days']} aria-hidden>
        {getWeekdays(locale).map((day) => (
          <span key={day.getDay()}>{format(day, 'EE', { locale }).charAt(0)}</span>
        ))}
      </div>
      <div className={styles['DateRangePicker-scroller']} ref={scroller}>
        <div {...grid}>
          {Array.from({ length: amountOfMonths }, (_month, index) => (
            <CalendarMonth
              key={index}
              month={addMonths(startDate, index)}
              className={styles.DateRangePickerMonth}
              startDate={selectedFrom}
              endDate={selectedTo}
              availableDays={available}
              onSelect={onSelectDay}
              tabStop={tabStop}
            />
          ))}
        </div>
        <button
          type="button"
          className={styles['DateRangePicker-moreButton']}
          aria-label={t('SearchPage.SearchResults.showMore')}
          onClick={showMore}
        >
          <PlusIcon width={16} height={16} />
        </button>
      </div>
    </div>
  );
});
