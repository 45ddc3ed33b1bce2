import { isSameMonth, setDate } from 'date-fns';
import { memo, useLayoutEffect, useRef, type Ref, type RefObject } from 'react';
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
  ref?: Ref<HTMLElement>;
}

/** A month of days. */
export const MonthBlock = memo(function MonthBlock({ monthView, today, tabStop, ref }: Props) {
  const writeDate = useDateText();
  const { sundayFirst } = useWeek();
  const { firstDay } = monthView;
  return (
    <section ref={ref} className={styles.Month}>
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

export const isCurrentMonth = ({ firstDay }: MonthViewModel, today: DateString) => isSameMonth(firstDay, `${today}T00:00`);

/** In the middle of the list; one that is higher than the list begins at its top. */
export function showMonth(month: HTMLElement, behavior?: ScrollBehavior) {
  const room = month.closest(`.${styles.Scroller}`)!.clientHeight;
  month.scrollIntoView({ block: month.offsetHeight > room ? 'start' : 'center', behavior });
}

/** The month that holds today. It is in view when the list first shows it. */
export function CurrentMonthBlock({ ref, ...props }: Props & { ref: RefObject<HTMLElement | null> }) {
  const hasShown = useRef(false);
  useLayoutEffect(() => {
    if (!hasShown.current) showMonth(ref.current!);
    hasShown.current = true;
  }, [ref]);
  return <MonthBlock {...props} ref={ref} />;
}
