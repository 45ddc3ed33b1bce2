import ICAL from 'ical.js';

/**
 * The agenda's times are those of the clock on the host's wall: they are written without a zone, and read by their fields
 * alone, whatever zone a text names.
 */
export const toWallClock = ({ year, month, day, hour, minute, second }: ICAL.Time) =>
  new Date(year, month - 1, day, hour, minute, second);

export const toIcalTime = (date: Date) => ICAL.Time.fromJSDate(date, false);

/** Later by the clock on the wall: from noon to noon it is a day, also when the clock is changed in between. */
export const addSeconds = (date: Date, seconds: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds() + seconds);
