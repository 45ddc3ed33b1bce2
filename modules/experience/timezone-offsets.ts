import { addMinutes, format } from 'date-fns';
import { storageCache } from 'core/browser/storage-cache';
import type { TimeString } from 'core/time/times';

/** How far a clock is from UTC, "+02:00". */
export type Offset = string;

const KEY = 'experienceTimezoneOffsets';
const A_WEEK = 7 * 24 * 60;
const A_DAY = 24 * 60;

function readOffsets(): Record<string, Offset> | null {
  try {
    return JSON.parse(storageCache.get<string>(KEY) ?? 'null') as Record<string, Offset> | null;
  } catch {
    return null;
  }
}

/**
 * The guest's clock at present. Of an experience's clock no more than the present offset is known either, and most clocks
 * change in the same nights: the difference of today is the best guess for any other day.
 */
export const getGuestOffset = (): Offset => format(new Date(), 'xxxxx');

/** Keeps the clock of an online experience for screens that show its bookings without its record. */
export const setExperienceTimezoneOffset = (experienceId: string, offset: Offset) =>
  storageCache.set(KEY, JSON.stringify({ ...readOffsets(), [experienceId]: offset }), A_WEEK);

/** Nothing, or an empty text, when it isn't known. */
export function getExperienceTimezoneOffset(experienceId: string): Offset | undefined {
  const offsets = readOffsets();
  return offsets ? offsets[experienceId] : '';
}

function toMinutes(offset: Offset) {
  const [, sign, hours, minutes] = /^([+-]?)(\d\d):(\d\d)$/.exec(offset) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours ?? 0) * 60 + Number(minutes ?? 0));
}

/** By how many minutes the clock of `to` is later than that of `from`. */
const difference = (from: Offset, to: Offset) => toMinutes(to) - toMinutes(from);

export function getTimezoneDifference(from: Offset, to: Offset) {
  const minutes = difference(from, to);
  const hoursDifference = Math.trunc(minutes / 60) || 0; // never -0
  return { hoursDifference, minutesDifference: minutes - hoursDifference * 60 };
}

export const isTimezoneAhead = (from: Offset, to: Offset) => difference(from, to) > 0;
export const isTimezoneBehind = (from: Offset, to: Offset) => difference(from, to) < 0;

export const shiftDateBetweenTimezones = (date: Date, from: Offset, to: Offset) => addMinutes(date, difference(from, to));

/** Minutes since midnight on the clock of `to`; below 0 or above a day when it is another day there. */
function shifted(time: TimeString, from: Offset, to: Offset) {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes! + difference(from, to);
}

export function convertTimeBetweenTimezones(time: TimeString, from: Offset, to: Offset): TimeString {
  const minutes = (shifted(time, from, to) + 2 * A_DAY) % A_DAY;
  return [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

export function isSameDayAfterShift(time: TimeString, from: Offset, to: Offset) {
  const minutes = shifted(time, from, to);
  return minutes >= 0 && minutes < A_DAY;
}
