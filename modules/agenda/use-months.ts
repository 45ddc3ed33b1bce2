import { addMonths, differenceInCalendarMonths, max, min, startOfMonth } from 'date-fns';
import { useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import { toDateString, type DateString } from 'core/time/days';
import { agendaStore } from './agenda-store';
import type { AgendaState, Period } from './known-events';
import type { Calendar } from './calendar';
import type { MonthViewModel } from './month-view-model';

/** This many months on both sides of the current one are there from the beginning. */
const AROUND = 2;
/** A list that begins with more months would take long. */
const FURTHEST = 24;

let lastDay: DateString | undefined;
/** Whoever goes back from a day to the months finds that day's month. */
export const rememberDay = (day: DateString) => void (lastDay = day);

function firstDay() {
  const today = new Date();
  const isNear = !!lastDay && Math.abs(differenceInCalendarMonths(`${lastDay}T00:00`, today)) <= FURTHEST;
  return isNear && browserHistory.action !== 'PUSH' ? lastDay! : toDateString(today);
}

interface Shown extends AgendaState {
  period: Period;
  months: readonly MonthViewModel[];
}

function periodWith(day: DateString): Period {
  const months = [new Date(), new Date(`${day}T00:00`)].map((date) => startOfMonth(date));
  return { begin: addMonths(min(months), -AROUND), end: addMonths(max(months), AROUND + 1) };
}

/** A month that shows what it did before stays the same model, and isn't drawn again. */
function monthsOf(calendar: Calendar, { begin, end }: Period, before: readonly MonthViewModel[]) {
  const count = differenceInCalendarMonths(end, begin);
  return Array.from({ length: count }, (_month, index) => {
    const month = calendar.getMonthView(addMonths(begin, index));
    return before.find((known) => known.isLike(month)) ?? month;
  });
}

/** The months on show, which grow at both ends once their events are there. */
export function useMonths(experienceId: string | undefined) {
  const [opensAt] = useState(firstDay);
  const [wanted, setWanted] = useState(() => periodWith(opensAt));
  const [shown, setShown] = useState<Shown>({ period: wanted, months: [], hasFailed: false });

  useEffect(() => {
    const states = agendaStore().getCalendar(wanted, experienceId);
    const subscription = states.subscribe(({ calendar, hasFailed }) =>
      setShown((before) => {
        // The calendar that is there while a longer period is on its way knows nothing of the new month.
        if (calendar === before.calendar) return hasFailed === before.hasFailed ? before : { ...before, hasFailed };
        const months = calendar ? monthsOf(calendar, wanted, before.months) : [];
        return { calendar, hasFailed, period: wanted, months };
      }),
    );
    return () => subscription.unsubscribe();
  }, [wanted, experienceId]);

  const { period, months, hasFailed } = shown;
  const isGrowing = wanted !== period;
  return {
    /** The day whose month is in view at first. */
    opensAt,
    months,
    hasFailed,
    retry: () => setWanted({ ...wanted }),
    onLoadNextMonths() {
      if (isGrowing) return;
      Analytics.track('Host Agenda Month View', 'Auto-scroll', 'Load next months');
      setWanted({ ...period, end: addMonths(period.end, 1) });
    },
    onLoadPreviousMonths() {
      if (isGrowing) return;
      Analytics.track('Host Agenda Month View', 'Click', 'Load previous months');
      setWanted({ ...period, begin: addMonths(period.begin, -1) });
    },
  };
}
