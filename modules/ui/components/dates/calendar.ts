import { addDays, startOfDay, startOfWeek, type Locale } from 'date-fns';
import { NOW_AT_LOAD, toDateString, type DateString } from 'core/time/days';

export type DayLookup = Record<DateString, true>;

export const toLookup = (days?: readonly DateString[]): DayLookup | undefined =>
  days && Object.fromEntries(days.map((day) => [day, true] as const));

/** What a picker knows about its days. An end comes with a start and never before it. */
export interface DayChoice {
  /** The start of the range, or the single chosen day. */
  startDate?: Date;
  endDate?: Date;
  /** Without it every day from today on can be chosen. */
  availableDays?: DayLookup;
  markedDays?: DayLookup;
}

/** How a day stands in a month. Days are compared by name, so that neither a time of day nor a clock change matters. */
export function describeDay(day: Date, { startDate, endDate, availableDays, markedDays }: DayChoice) {
  const name = toDateString(day);
  const isPast = day < startOfDay(new Date());
  const start = startDate && toDateString(startDate);
  const end = endDate && toDateString(endDate);
  const isSelected = start !== undefined && start <= name && name <= (end ?? start);
  const inRange = isSelected && end !== undefined && start !== end;
  return {
    name,
    isDisabled: isPast || (availableDays !== undefined && !availableDays[name]),
    isMarked: !isPast && markedDays?.[name] === true,
    isSelected,
    isStart: inRange && name === start,
    isEnd: inRange && name === end,
    isBetween: inRange && name !== start && name !== end,
  };
}

/** Months are laid out with Sunday or with Monday first. */
export const isSundayFirst = (locale?: Locale) => startOfWeek(NOW_AT_LOAD, { locale }).getDay() === 0;

/** A week's days in the order of a month's columns, to take their names from. */
export function getWeekdays(locale?: Locale) {
  const first = startOfWeek(NOW_AT_LOAD, { weekStartsOn: isSundayFirst(locale) ? 0 : 1 });
  return Array.from({ length: 7 }, (_day, column) => addDays(first, column));
}
