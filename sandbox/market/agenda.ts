import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { hash } from '../media/pen';
import { addDays, localTime, weekdayOf } from './clock';
import { hoursOf } from './traits';

/** How far ahead hosts plan. */
const DAYS_AHEAD = 120;
/** Hours that a host needs before an instantly confirmed start; the others need two days. */
const NOTICE = 1;

/** What the agenda needs to know of an experience and its place. */
interface Bookable {
  readonly experience: Experience;
  readonly timeZone: string;
  /** The days of the week on which it takes place, 0 being Sunday. */
  readonly weekdays: readonly number[];
  readonly isAway: (host: ExperienceHost) => boolean;
}

/** One weekday a week a host is off, unless there are few anyway, and now and then somebody else has booked the day. */
function isFree({ id }: ExperienceHost, day: string, weekdays: readonly number[]) {
  const weekday = weekdayOf(day);
  const isOff = weekdays.length > 5 && weekday === hash(id) % 7;
  return weekdays.includes(weekday) && !isOff && hash(`${id}/${day}`) % 100 >= 28;
}

/** When the host can still start on a day, `clock` being the time at the place. */
function timesOn(
  { experience, weekdays, isAway }: Bookable,
  host: ExperienceHost,
  day: string,
  clock: ReturnType<typeof localTime>,
) {
  const first = experience.attributes.instantConfirmation === 'true' ? clock.day : addDays(clock.day, 2);
  if (experience.wasPublishedIsStillApproved || day < first || day > addDays(clock.day, DAYS_AHEAD)) return [];
  if ((experience.is_originals && isAway(host)) || !isFree(host, day, weekdays)) return [];
  const times = experience.lists.starting_times;
  return day === clock.day ? times.filter((start) => hoursOf(start) >= hoursOf(clock.time) + NOTICE) : times;
}

export const startingTimes = (bookable: Bookable, host: ExperienceHost, day: string, now = Date.now()) =>
  timesOn(bookable, host, day, localTime(bookable.timeZone, now));

/** The host's bookable days, earliest first. */
export function freeDays(bookable: Bookable, host: ExperienceHost, now = Date.now()): string[] {
  const clock = localTime(bookable.timeZone, now);
  const days = Array.from({ length: DAYS_AHEAD + 1 }, (_, i) => addDays(clock.day, i));
  return days.filter((day) => timesOn(bookable, host, day, clock).length > 0);
}
