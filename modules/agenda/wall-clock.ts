import ICAL from 'ical.js';

/**
 * The agenda's times are those of the clock on the host's wall: they are written without a zone, and read by their fields
 * alone, whatever zone a text names.
 */
export const toWallClock = ({ year, month, day, hour, minute, second }: ICAL.Time) =>
  new Date(year, month - 1, day, hour, minute, second);

export const toIcalTime = (date: Date) => ICAL.Time.fromJSDate(date, false);
