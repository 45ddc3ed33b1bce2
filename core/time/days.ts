import { getDaysInMonth } from 'date-fns';
import { withSign } from './with-sign';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A day of the device's calendar, "yyyy-MM-dd". */
export type DateString = string;

/** When the program started, in milliseconds. It stays, also past midnight: days and months are counted from it. */
export const NOW_AT_LOAD = Date.now();

export const toDateString = (day: Date): DateString =>
  new Date(day.getTime() - day.getTimezoneOffset() * MINUTE).toISOString().slice(0, 10);

/** The day on a clock that is so far from UTC ("+09:00"): the present one, or the one so many days `later`. */
export const dayAt = (offset: string, later = 0): DateString =>
  new Date(Date.now() + later * DAY - Date.parse(`1970-01-01T00:00${withSign(offset)}`)).toISOString().slice(0, 10);

/** The weeks of a month (1 to 12) as seven day numbers each, with 0 where a week reaches into another month. */
export function getMonthMatrix(year: number, month: number, sundayFirst: boolean): number[][] {
  const first = new Date(year, month - 1, 1);
  const length = getDaysInMonth(first);
  const before = (first.getDay() + (sundayFirst ? 0 : 6)) % 7;
  const weeks = Math.ceil((before + length) / 7);
  return Array.from({ length: weeks }, (_week, week) =>
    Array.from({ length: 7 }, (_column, column) => {
      const day = week * 7 + column - before + 1;
      return day < 1 || day > length ? 0 : day;
    }),
  );
}
