import { setDate } from 'date-fns';
import { memo } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { toDateString, type DateString } from 'core/time/days';
import type { MonthViewModel } from 'modules/agenda/month-view-model';
import { useWeek } from 'modules/agenda/use-week';
import { MonthDayCell } from './MonthDayCell';
import styles from './Month.module.css';

interface Props {
  monthView: MonthViewModel;
  today: DateString;
  /** The day at which the Tab key stops, where it lies in this month. */
  tabStop?: DateString;
}

/** A month of days. */
export const MonthBlock = memo(function MonthBlock({ monthView, today, tabStop }: Props) {
  const writeDate = useDateText();
  const { sundayFirst } = useWeek();
  const { firstDay } = monthView;
  return (
    <section className={styles.Month}>
      <h2 className={styles.MonthName}>{writeDate(firstDay, 'month')}</h2>
      <div className={styles.Days}>
        {monthView.weeks(sundayFirst).flatMap((days, week) =>
          days.map((day, column) => {
            if (day === 0) return <span key={`${week}-${column}`} className={styles.Day} />;
            const date = setDate(firstDay, day);
            const name = toDateString(date);
            return (
              <MonthDayCell
                key={`${week}-${column}`}
                date={date}
                availability={monthView.getAvailability(date)}
                isPast={name <= today}
                isToday={name === today}
                isTabStop={name === tabStop}
              />
            );
          }),
        )}
      </div>
    </section>
  );
});

/** Shows a day's month in the middle of the list; one that is higher than the list begins at its top. */
export function showMonth(day: DateString, behavior?: ScrollBehavior) {
  const month = document.querySelector(`[data-date="${day}"]`)?.closest<HTMLElement>(`.${styles.Month}`);
  if (!month) return;
  const room = month.closest(`.${styles.Scroller}`)!.clientHeight;
  month.scrollIntoView({ block: month.offsetHeight > room ? 'start' : 'center', behavior });
}
