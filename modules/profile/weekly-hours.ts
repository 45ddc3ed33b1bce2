import type { HostingHoursBlock, WeekdayCode } from 'core/records/portfolio';

/** The hosting hours of one weekday, as "H:mm"; empty while they aren't chosen. */
export interface DayHours {
  weekday: WeekdayCode;
  from: string;
  to: string;
}

export const WEEKDAYS: readonly { code: WeekdayCode; name: string }[] = [
  { code: 'MO', name: 'monday' },
  { code: 'TU', name: 'tuesday' },
  { code: 'WE', name: 'wednesday' },
  { code: 'TH', name: 'thursday' },
  { code: 'FR', name: 'friday' },
  { code: 'SA', name: 'saturday' },
  { code: 'SU', name: 'sunday' },
];

/** Minutes since midnight. */
export function minutesOf(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes!;
}

const withoutZero = (time: string) => time.replace(/^0(?=\d)/, '');
export const readHostingHours = (blocks: readonly HostingHoursBlock[]): DayHours[] =>
  blocks.map(({ weekday, from, to }) => ({ weekday: weekday.weekday, from: withoutZero(from), to: withoutZero(to) }));

export const writeHostingHours = (days: readonly DayHours[]): HostingHoursBlock[] =>
  days.map(({ weekday, from, to }) => ({ weekday: { weekday }, from: from.padStart(5, '0'), to: to.padStart(5, '0') }));

/** How many hours a week makes, to the quarter of an hour. Days that lack a time don't count. */
export function getWeeklyHostingHours(days: readonly Pick<DayHours, 'from' | 'to'>[]) {
  const minutes = days
    .filter(({ from, to }) => from && to)
    .reduce((total, { from, to }) => total + minutesOf(to) - minutesOf(from), 0);
  return Math.round(minutes / 15) / 4;
}

/** An end that doesn't lie after its start has to be chosen anew. After the last start only the end of the day is left. */
export function withTimes(day: DayHours, times: Partial<Pick<DayHours, 'from' | 'to'>>): DayHours {
  const { from, to } = { ...day, ...times };
  if (from === '23:45') return { ...day, from, to: '23:59' };
  return { ...day, from, to: from && to && minutesOf(to) <= minutesOf(from) ? '' : to };
}

/** The first end that a start allows. */
export function earliestEnd(from: string) {
  if (!from) return undefined;
  const minutes = Math.min(minutesOf(from) + 15, 24 * 60 - 1);
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
}

/** The weekdays on which a host is to be booked, but not yet from when to when. */
export const incompleteDays = (days: readonly DayHours[]) =>
  days.filter(({ from, to }) => !from || !to).map(({ weekday }) => weekday);
