import { addDays, parseISO } from 'date-fns';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { StartingTimesByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { LoadEntry } from 'core/store/load-entry';
import { toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { getAvailableTimes } from './booking-choice';
import {
  convertTimeBetweenTimezones,
  getGuestOffset,
  isSameDayAfterShift,
  isTimezoneAhead,
  isTimezoneBehind,
} from './timezone-offsets';

type Clocked = Pick<Experience, 'experienceType' | 'timeZoneOffset'>;
type TimesByDay = Record<DateString, { data: StartingTimesByHost | null }>;

/** Guests join online experiences from where they are, so these follow the guest's clock; all others that of the place. */
const isOnGuestsClock = ({ experienceType }: Clocked) => experienceType === 'online';

const moveDay = (date: DateString, days: number) => toDateString(addDays(parseISO(date), days));

/** The day of the experience's clock whose times partly fall on the guest's day, beside the day itself. */
function neighbourOf(experience: Clocked, date: DateString) {
  if (!isOnGuestsClock(experience)) return undefined;
  const clocks = [experience.timeZoneOffset, getGuestOffset()] as const;
  if (isTimezoneAhead(...clocks)) return moveDay(date, -1);
  return isTimezoneBehind(...clocks) ? moveDay(date, 1) : undefined;
}

/**
 * The days of the guest's clock on which the given ones of the experience's clock begin, earliest first, from today on. A day
 * counts when one of the usual starting times falls on it.
 */
export function toGuestDays(
  experience: Clocked & Pick<Experience, 'lists'>,
  days: readonly DateString[],
  today: DateString,
): DateString[] {
  const clocks = [experience.timeZoneOffset, getGuestOffset()] as const;
  const starts = isOnGuestsClock(experience) ? experience.lists.starting_times : [];
  const next = isTimezoneAhead(...clocks) ? 1 : -1;
  const moves = new Set(starts.map((time) => (isSameDayAfterShift(time, ...clocks) ? 0 : next)));
  const moved = moves.size > 0 ? days.flatMap((day) => [...moves].map((by) => (by ? moveDay(day, by) : day))) : days;
  return [...new Set(moved)].filter((day) => day >= today).sort();
}

/** The days whose times have to be known to offer those of the guest's day. */
export const daysToKnow = (experience: Clocked, date: DateString) =>
  [date, neighbourOf(experience, date)].filter((day) => day !== undefined);

/** The starting times of a day as the guest's clock shows them: those of one host, or of all while none is chosen. */
export function getOfferedTimes(experience: Clocked, days: TimesByDay | undefined, date?: DateString | null, hostId?: string) {
  if (!date) return [];
  const own = getAvailableTimes(days?.[date]?.data, hostId);
  if (!isOnGuestsClock(experience)) return own;
  const clocks = [experience.timeZoneOffset, getGuestOffset()] as const;
  const staysOnDay = (time: TimeString) => isSameDayAfterShift(time, ...clocks);
  const neighbour = neighbourOf(experience, date);
  const fromNeighbour = neighbour ? getAvailableTimes(days?.[neighbour]?.data, hostId) : [];
  return [...fromNeighbour.filter((time) => !staysOnDay(time)), ...own.filter(staysOnDay)].map((time) =>
    convertTimeBetweenTimezones(time, ...clocks),
  );
}

/** Each host's times on a day as the guest's clock shows them, once all that they are made of has come. */
export function getTimesOfDay(
  experience: Clocked,
  days: Record<DateString, LoadEntry<StartingTimesByHost | null>> | undefined,
  date: DateString,
): LoadEntry<StartingTimesByHost | null> {
  const { LOADED, LOADING, FAILED } = LOADING_STATUS;
  const entries = daysToKnow(experience, date).map((day) => days?.[day]);
  if (entries.some((entry) => entry?.status === FAILED)) return { status: FAILED, data: null };
  if (!days || entries.some((entry) => entry?.status !== LOADED)) return { status: LOADING, data: null };
  const hosts = new Set(entries.flatMap((entry) => Object.keys(entry?.data ?? {})));
  const data = Object.fromEntries([...hosts].map((id) => [id, getOfferedTimes(experience, days, date, id)]));
  return { status: LOADED, data };
}

/** The chosen day and time on the clock by which the experience is booked. */
export function toExperienceClock(experience: Clocked, date: DateString, time: TimeString) {
  if (!isOnGuestsClock(experience)) return { date, time };
  const clocks = [getGuestOffset(), experience.timeZoneOffset] as const;
  const days = isTimezoneAhead(...clocks) ? 1 : -1;
  return {
    date: isSameDayAfterShift(time, ...clocks) ? date : moveDay(date, days),
    time: convertTimeBetweenTimezones(time, ...clocks),
  };
}
