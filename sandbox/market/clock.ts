import type { LocalDateTime } from 'core/records/trip';

const DAY = 24 * 60 * 60 * 1000;
const clocks = new Map<string, Intl.DateTimeFormat>();

function partsOf(timeZone: string, at: number) {
  if (!clocks.has(timeZone))
    clocks.set(
      timeZone,
      new Intl.DateTimeFormat('en-GB', {
        timeZone,
        dateStyle: 'short',
        timeStyle: 'short',
        hourCycle: 'h23',
      }),
    );
  const parts = clocks.get(timeZone)!.formatToParts(at);
  return Object.fromEntries(parts.map(({ type, value }) => [type, value]));
}

/** Day ("yyyy-MM-dd") and time ("HH:mm") on the clocks of a place. */
export function localTime(timeZone: string, at = Date.now()) {
  const { year, month, day, hour, minute } = partsOf(timeZone, at);
  return { day: `${year}-${month}-${day}`, time: `${hour}:${minute}` };
}

/** "+02:00" */
export function offsetOf(timeZone: string, at = Date.now()) {
  const { day, time } = localTime(timeZone, at);
  const minutes = Date.parse(`${day}T${time}Z`) / 60_000 - Math.floor(at / 60_000);
  const text = (value: number) => String(value).padStart(2, '0');
  return `${minutes < 0 ? '-' : '+'}${text(Math.floor(Math.abs(minutes) / 60))}:${text(Math.abs(minutes) % 60)}`;
}

/** When the clocks of a place show a day and a time. The first guess may lie on the other side of a clock change. */
export function instantOf(timeZone: string, start: LocalDateTime) {
  const guess = Date.parse(start + offsetOf(timeZone, Date.parse(`${start}Z`)));
  return Date.parse(start + offsetOf(timeZone, guess));
}

export const addDays = (day: string, days: number) => new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);
/** 0 is Sunday. */
export const weekdayOf = (day: string) => new Date(day).getUTCDay();
export const isDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text)) && addDays(text, 0) === text;
