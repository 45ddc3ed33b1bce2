import type { WeekdayCode } from 'core/records/portfolio';

/** The hosting hours of one weekday, as "H:mm"; empty while they aren't chosen. */
export interface DayHours {
  weekday: WeekdayCode;
  from: string;
  to: string;
}

/** Minutes since midnight. */
export function minutesOf(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes!;
}

/** How many hours a week makes, to the quarter of an hour. Days that lack a time don't count. */
export function getWeeklyHostingHours(days: readonly Pick<DayHours, 'from' | 'to'>[]) {
  const minutes = days
    .filter(({ from, to }) => from && to)
    .reduce((total, { from, to }) => total + minutesOf(to) - minutesOf(from), 0);
  return Math.round(minutes / 15) / 4;
}
