import { addMonths, differenceInCalendarMonths, startOfMonth } from 'date-fns';
import { useEffect, useMemo, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { agendaStore, type AgendaState } from './agenda-store';
import type { Period } from './agenda-api';

const MONTHS_BEFORE = 2;
const FIRST_MONTHS = 5;

function firstPeriod(): Period {
  const begin = startOfMonth(addMonths(new Date(), -MONTHS_BEFORE));
  return { begin, end: addMonths(begin, FIRST_MONTHS) };
}

/** The months on show, which grow at both ends once their events are there. */
export function useMonths(experienceId: string | undefined) {
  const [wanted, setWanted] = useState(firstPeriod);
  const [shown, setShown] = useState<AgendaState & { period: Period }>({ period: wanted, hasFailed: false });

  useEffect(() => {
    const states = agendaStore().getCalendar(wanted, experienceId);
    const subscription = states.subscribe((state) =>
      setShown((before) => {
        // The calendar that is there while a longer period is on its way knows nothing of the new month.
        const isNew = state.calendar !== before.calendar;
        if (!isNew && state.hasFailed === before.hasFailed) return before;
        return { ...state, period: isNew ? wanted : before.period };
      }),
    );
    return () => subscription.unsubscribe();
  }, [wanted, experienceId]);

  const { period, calendar, hasFailed } = shown;
  const months = useMemo(() => {
    if (!calendar) return [];
    const count = differenceInCalendarMonths(period.end, period.begin);
    return Array.from({ length: count }, (_month, index) => calendar.getMonthView(addMonths(period.begin, index)));
  }, [calendar, period]);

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
