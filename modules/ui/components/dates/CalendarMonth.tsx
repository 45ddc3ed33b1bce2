import { clsx } from 'clsx';
import { format, isToday } from 'date-fns';
import { useId } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { getMonthMatrix, type DateString } from 'core/time/days';
import { describeDay, getWeekdays, isSundayFirst, type DayChoice } from './calendar';
import styles from './CalendarMonth.module.css';

interface Props extends DayChoice {
  /** Any moment of the month. */
  month: Date;
  /** Takes the midnight of a day that can be chosen. */
  onSelect: (day: Date) => void;
  showDayHeader?: boolean;
  /** The only day that Tab reaches, where arrow keys lead to the others. */
  tabStop?: DateString;
  className?: string;
}

/** One month as a grid of days. What is chosen belongs to the caller, and so does the meaning of a click. */
export function CalendarMonth({ month, onSelect, showDayHeader, tabStop, className, ...choice }: Props) {
  const { dateLocale: locale } = useTranslation();
  const writeDate = useDateText();
  const title = useId();
  const [year, monthIndex] = [month.getFullYear(), month.getMonth()];

  const drawDay = (day: Date) => {
    const { name, ...state } = describeDay(day, choice);
    const look = clsx(
      styles.Day,
      state.isDisabled && styles.DayBefore,
      isToday(day) && styles.DayToday,
      state.isSelected && styles.DaySelected,
      state.isStart && styles.DaySelectedStart,
      state.isEnd && styles.DaySelectedEnd,
      state.isBetween && styles.DaySelectedMulti,
      state.isMarked && styles.DayMarked,
    );
    return (
      <button
        key={name}
        type="button"
        role="gridcell"
        className={styles.Cell}
        data-date={name}
        tabIndex={tabStop === undefined || tabStop === name ? 0 : -1}
        aria-label={state.isDisabled ? '' : name}
        // oxlint-disable-next-line jsx-a11y/role-supports-aria-props -- every role may be described
        aria-description={format(day, 'PPPP', { locale })}
        aria-current={isToday(day) ? 'date' : undefined}
        aria-selected={state.isSelected}
        // Not `disabled`: the arrow keys pass over these days too.
        aria-disabled={state.isDisabled}
        onClick={() => !state.isDisabled && onSelect(day)}
      >
        <span className={look}>{day.getDate()}</span>
      </button>
    );
  };

  return (
    <div className={clsx(styles.Month, className)}>
      <div id={title} className={styles.Title}>
        {writeDate(month, 'month')}
      </div>
      <div role="grid" aria-labelledby={title}>
        {showDayHeader && (
          <div role="row" className={styles.Week}>
            {getWeekdays(locale).map((day) => (
              <span
                key={day.getDay()}
                role="columnheader"
                aria-label={format(day, 'EEEE', { locale })}
                className={styles.Weekday}
              >
                {format(day, 'EE', { locale })}
              </span>
            ))}
          </div>
        )}
        {getMonthMatrix(year, monthIndex + 1, isSundayFirst(locale)).map((week) => (
          <div key={Math.max(...week)} role="row" className={styles.Week}>
            {week.map((number, column) =>
              // oxlint-disable-next-line jsx-a11y/control-has-associated-label -- keeps the days below their weekdays
              number ? drawDay(new Date(year, monthIndex, number)) : <span key={column} role="gridcell" />,
            )}
          </div>
        ))}
      </div>
    </div>
  );
}
