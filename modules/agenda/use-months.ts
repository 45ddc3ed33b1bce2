import { addMonths, differenceInCalendarMonths, startOfMonth } from 'date-fns';
import { useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import type { Period } from './agenda-api';
import { agendaStore } from './agenda-store';
import type { AgendaState } from './known-events';
import type { Calendar } from './calendar';
import type { MonthViewModel } from './month-view-model';

const MONTHS_BEFORE = 2;
const FIRST_MONTHS = 5;

interface Shown extends AgendaState {
  period: Period;
  months: readonly MonthViewModel[];
}

function firstPeriod(): Period {
  const begin = startOfMonth(addMonths(new Date(), -MONTHS_BEFORE));
  return { begin, end: addMonths(begin, FIRST_MONTHS) };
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
  const [wanted, setWanted] = useState(firstPeriod);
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
