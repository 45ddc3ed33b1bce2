import { addDays, parseISO } from 'date-fns';
import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { toDateString } from 'core/time/days';
import { useDayRange, type DayRange } from 'modules/ui/components/dates/use-day-range';
import { readSearchDates, withSearchDates } from './search-dates';

const textOf = (day?: Date) => (day ? toDateString(day) : null);

/** The days of the address while others are picked. They take their place once they are applied. */
export function useSearchDates({ replace = false } = {}) {
  const { pathname, search } = useLocation();
  const { from, to } = readSearchDates(search);
  const range = useDayRange({ from: from ? parseISO(from) : undefined, to: to ? parseISO(to) : undefined });

  const apply = (days: DayRange = range) =>
    browserHistory[replace ? 'replace' : 'push']({
      pathname,
      search: withSearchDates(search, { from: textOf(days.from), to: textOf(days.to) }),
    });
  return {
    ...range,
    apply,
    applyToday: () => apply({ from: new Date() }),
    applyTomorrow: () => apply({ from: addDays(new Date(), 1) }),
  };
}

/** Takes days out of the address that nobody can travel on any more. */
export function useFreshDates() {
  const { pathname, search } = useLocation();
  useEffect(() => {
    const query = new URLSearchParams(search);
    if (!query.has('date.from') && !query.has('date.to')) return;
    if (!readSearchDates(search).from) browserHistory.replace({ pathname, search: withSearchDates(search, {}) });
  }, [pathname, search]);
}
