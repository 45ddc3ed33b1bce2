import { addDays, addMonths, endOfMonth, endOfWeek, max, parseISO, startOfDay, startOfMonth, startOfWeek } from 'date-fns';
import { useRef, useState, type FocusEvent, type KeyboardEvent } from 'react';
import { flushSync } from 'react-dom';
import { toDateString } from 'core/time/days';
import { useTranslation } from 'core/i18n/use-translation';
import { isSundayFirst } from './calendar';

type Week = { weekStartsOn: 0 | 1 };

const STEPS: Record<string, (day: Date, week: Week) => Date> = {
  ArrowLeft: (day) => addDays(day, -1),
  ArrowRight: (day) => addDays(day, 1),
  ArrowUp: (day) => addDays(day, -7),
  ArrowDown: (day) => addDays(day, 7),
  Home: startOfWeek,
  End: (day, week) => startOfDay(endOfWeek(day, week)),
  PageUp: (day) => addMonths(day, -1),
  PageDown: (day) => addMonths(day, 1),
};

interface Months {
  /** The day that Tab reaches first. */
  initial: Date;
  /** The month before which there is none. */
  earliest: Date;
  /** The first and the last month on show. */
  from: Date;
  to: Date;
  /** Brings a day's month on show. */
  show: (day: Date) => void;
}

/**
 * Several months as one grid for the keyboard: Tab reaches one day, and from there arrows, Home, End, Page Up and Page Down
 * lead on, also over the edge of what is on show. Spread `grid` on the element around the months.
 */
export function useDayKeys({ initial, earliest, from, to, show }: Months) {
  const { dateLocale } = useTranslation();
  const root = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(initial);
  const isShown = current >= startOfMonth(from) && current <= endOfMonth(to);

  const onKeyDown = (event: KeyboardEvent) => {
    const name = (event.target as HTMLElement).dataset.date;
    const step = STEPS[event.key];
    if (!name || !step || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    const next = max([step(parseISO(name), { weekStartsOn: isSundayFirst(dateLocale) ? 0 : 1 }), startOfMonth(earliest)]);
    // A day can take the focus only once its month is on show.
    flushSync(() => {
      setCurrent(next);
      show(next);
    });
    root.current?.querySelector<HTMLElement>(`[data-date="${toDateString(next)}"]`)?.focus();
  };
  const onFocus = (event: FocusEvent) => {
    const name = (event.target as HTMLElement).dataset.date;
    if (name) setCurrent(parseISO(name));
  };

  return { tabStop: toDateString(isShown ? current : startOfMonth(from)), grid: { ref: root, onKeyDown, onFocus } };
}
