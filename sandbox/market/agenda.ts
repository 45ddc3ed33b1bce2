import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { hash } from '../media/pen';
import type { Place } from '../data/places';
import { isInSeason, withTheSun, type Calendar } from './calendar';
import { addDays, localTime, weekdayOf } from './clock';
import { hoursOf } from './traits';

/** How far ahead hosts plan. What has a season can be booked long before it. */
const DAYS_AHEAD = 120;
export const SEASON_AHEAD = 270;
/** Hours that a host needs before an instantly confirmed start; the others need two days. */
const NOTICE = 1;

/** What the agenda needs to know of an experience and its place. */
interface Bookable {
  readonly experience: Experience;
  readonly place: Place;
  readonly calendar: Calendar;
  readonly isAway: (host: ExperienceHost) => boolean;
}

interface Day {
  readonly day: string;
  /** 0 is Sunday. */
  readonly weekday: number;
}
const dayOf = (day: string): Day => ({ day, weekday: weekdayOf(day) });

const plans = new Map<string, readonly Day[]>();
/** The days that lie before hosts `today`. */
function planOf(today: string): readonly Day[] {
  const known = plans.get(today) ?? Array.from({ length: SEASON_AHEAD + 1 }, (_, i) => dayOf(addDays(today, i)));
  plans.set(today, known);
  return known;
}

/** One weekday a week a host is off, unless there are few anyway, and now and then somebody else has booked the day. */
function isFree({ id }: ExperienceHost, { day, weekday }: Day, calendar: Calendar) {
  const isOff = calendar.weekdays.length > 5 && weekday === hash(id) % 7;
  return calendar.weekdays.includes(weekday) && isInSeason(calendar.months, day) && !isOff && hash(`${id}/${day}`) % 100 >= 28;
}

/** When an experience starts on a day on which it takes place. */
export function startsOn({ experience, place, calendar: { sun } }: Omit<Bookable, 'isAway'>, day: string): string[] {
  const times = experience.lists.starting_times;
  return sun ? times.map((time) => withTheSun(time, sun, day, place)) : times;
}

/** When the host can still start on a day, `clock` being the time at the place. */
function timesOn(bookable: Bookable, host: ExperienceHost, on: Day, clock: ReturnType<typeof localTime>) {
  const { experience, calendar, isAway } = bookable;
  const plan = planOf(clock.day);
  const first = plan[experience.attributes.instantConfirmation === 'true' ? 0 : 2]!;
  const last = plan[calendar.months.length < 12 ? SEASON_AHEAD : DAYS_AHEAD]!;
  if (experience.wasPublishedIsStillApproved || on.day < first.day || on.day > last.day) return [];
  if ((experience.is_originals && isAway(host)) || !isFree(host, on, calendar)) return [];
  const times = startsOn(bookable, on.day);
  return on.day === clock.day ? times.filter((start) => hoursOf(start) >= hoursOf(clock.time) + NOTICE) : times;
}

export const startingTimes = (bookable: Bookable, host: ExperienceHost, day: string, now = Date.now()) =>
  timesOn(bookable, host, dayOf(day), localTime(bookable.place.timeZone, now));

/** The host's bookable days, earliest first. */
export function freeDays(bookable: Bookable, host: ExperienceHost, now = Date.now()): string[] {
  const clock = localTime(bookable.place.timeZone, now);
  return planOf(clock.day)
    .filter((on) => timesOn(bookable, host, on, clock).length > 0)
    .map(({ day }) => day);
}
