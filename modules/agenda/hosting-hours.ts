import type { HostingHoursBlock, WeekdayCode } from 'core/records/portfolio';
import type { TimeString } from 'core/time/times';
import { minutesOf } from 'modules/profile/weekly-hours';

/** From Sunday on, as days of the week are counted. */
const WEEKDAYS: readonly WeekdayCode[] = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];

/** A part of a day in which the host takes no guests. */
interface ClosedStretch {
  start: TimeString;
  end: TimeString;
  /** Hours from midnight, and hours that it lasts, to the quarter. */
  topOffset: number;
  size: number;
}

/** To the nearest quarter, so that a day ends at 23:59. */
const hoursBetween = (later: TimeString, earlier: TimeString) => Math.round((minutesOf(later) - minutesOf(earlier)) / 15) / 4;

const stretch = (start: TimeString, end: TimeString): ClosedStretch => ({
  start,
  end,
  topOffset: hoursBetween(start, '00:00'),
  size: hoursBetween(end, start),
});

/** What lies outside the weekly hours on a day. Whoever has set none is open all week, and one without an end until midnight. */
export function closedStretches(hours: readonly HostingHoursBlock[], day: Date): ClosedStretch[] {
  if (hours.length === 0) return [];
  const own = hours.find(({ weekday }) => weekday.weekday === WEEKDAYS[day.getDay()]);
  if (!own) return [stretch('00:00', '23:59')];
  return [stretch('00:00', own.from || '00:00'), stretch(own.to || '23:59', '23:59')].filter(({ size }) => size > 0);
}
