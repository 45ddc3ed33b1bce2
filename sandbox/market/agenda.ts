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

interface Day {
  readonly day: string;
  /** 0 is Sunday. */
  readonly weekday: number;
}
const dayOf = (day: string): Day => ({ day, weekday: weekdayOf(day) });

const plans = new Map<string, readonly Day[]>();
/** The days that hosts have planned by `today`. */
function planOf(today: string): readonly Day[] {
  const known = plans.get(today) ?? Array.from({ length: DAYS_AHEAD + 1 }, (_, i) => dayOf(addDays(today, i)));
  plans.set(today, known);
  return known;
}

/** One weekday a week a host is off, unless there are few anyway, and now and then somebody else has booked the day. */
function isFree({ id }: ExperienceHost, { day, weekday }: Day, weekdays: readonly number[]) {
  const isOff = weekdays.length > 5 && weekday === hash(id) % 7;
  return weekdays.includes(weekday) && !isOff && hash(`${id}/${day}`) % 100 >= 28;
}

/** When the host can still start on a day, `clock` being the time at the place. */
function timesOn({ experience, weekdays, isAway }: Bookable, host: ExperienceHost, on: Day, clock: ReturnType<typeof localTime>) {
  const plan = planOf(clock.day);
  const first = plan[experience.attributes.instantConfirmation === 'true' ? 0 : 2]!;
  if (experience.wasPublishedIsStillApproved || on.day < first.day || on.day > plan.at(-1)!.day) return [];
  if ((experience.is_originals && isAway(host)) || !isFree(host, on, weekdays)) return [];
  const times = experience.lists.starting_times;
  return on.day === clock.day ? times.filter((start) => hoursOf(start) >= hoursOf(clock.time) + NOTICE) : times;
}

export const startingTimes = (bookable: Bookable, host: ExperienceHost, day: string, now = Date.now()) =>
  timesOn(bookable, host, dayOf(day), localTime(bookable.timeZone, now));

/** The host's bookable days, earliest first. */
export function freeDays(bookable: Bookable, host: ExperienceHost, now = Date.now()): string[] {
  const clock = localTime(bookable.timeZone, now);
  return planOf(clock.day)
    .filter((on) => timesOn(bookable, host, on, clock).length > 0)
    .map(({ day }) => day);
}
