import { offsetOf } from './clock';

/** When an experience takes place. */
export interface Calendar {
  /** 0 is Sunday. */
  readonly weekdays: readonly number[];
  /** 0 is January. */
  readonly months: readonly number[];
  /** What its hours follow, unless the clock. */
  readonly sun?: 'dawn' | 'dusk';
}

const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

const ALL_YEAR = MONTHS.map((_, month) => month);

/** The months of "apr-oct" or "oct-jan"; nothing for what is no season. */
export function monthsOf(mark: string): number[] | undefined {
  const [first = -1, last = -1, ...more] = mark.split('-').map((name) => MONTHS.indexOf(name));
  if (first < 0 || last < 0 || more.length > 0) return undefined;
  return ALL_YEAR.filter((month) => (first <= last ? month >= first && month <= last : month >= first || month <= last));
}

/** The months of the first season among marks, or all. */
export const seasonOf = (marks: readonly string[]) => marks.map(monthsOf).find(Boolean) ?? ALL_YEAR;

/**
 * Reads the marks of an experience. "fri", "sat": only on these; "-mon": on all but this one, as a museum may be closed;
 * "apr-oct": in its season; "dawn", "dusk": earlier or later with the sun.
 */
export function calendarOf(marks: readonly string[]): Calendar {
  const only = WEEKDAYS.filter((day) => marks.includes(day));
  const days = only.length > 0 ? only : WEEKDAYS.filter((day) => !marks.includes(`-${day}`));
  return {
    weekdays: days.map((day) => WEEKDAYS.indexOf(day)),
    months: seasonOf(marks),
    sun: (['dawn', 'dusk'] as const).find((sun) => marks.includes(sun)),
  };
}

const monthOf = (day: string) => Number(day.slice(5, 7)) - 1;
export const isInSeason = (months: readonly number[], day: string) => months.includes(monthOf(day));

const DAY = 24 * 60 * 60 * 1000;
const RADIANS = Math.PI / 180;
/** From sunrise to noon, in hours. */
function morningAt(lat: number, day: string) {
  const days = (Date.parse(day) - Date.parse(`${day.slice(0, 4)}-01-01`)) / DAY;
  const declination = -23.44 * Math.cos(((days + 10) / 365) * 2 * Math.PI);
  return Math.acos(-Math.tan(lat * RADIANS) * Math.tan(declination * RADIANS)) / RADIANS / 15;
}

const hoursAhead = (timeZone: string, day: string) => {
  const [hours = 0, minutes = 0] = offsetOf(timeZone, Date.parse(`${day}T12:00Z`))
    .split(':')
    .map(Number);
  return hours + (Math.sign(hours) * minutes) / 60;
};

/** Moves a start that follows the sun to where it belongs on a day. The texts tell it for the 22nd of September. */
export function withTheSun(
  time: string,
  sun: 'dawn' | 'dusk',
  day: string,
  { lat, timeZone }: { lat: number; timeZone: string },
) {
  const autumn = `${day.slice(0, 4)}-09-22`;
  const longer = morningAt(lat, day) - morningAt(lat, autumn);
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const moved =
    hours + minutes / 60 + (sun === 'dusk' ? longer : -longer) + hoursAhead(timeZone, day) - hoursAhead(timeZone, autumn);
  const quarters = Math.round(moved * 4);
  return `${String(Math.floor(quarters / 4)).padStart(2, '0')}:${String((quarters % 4) * 15).padStart(2, '0')}`;
}
