/** A time of day on the 24-hour clock, "HH:mm". */
export type TimeString = string;

/** The times that one can choose from where nothing narrows them down: 00:00, 00:30 and on to 23:30. */
export const getHalfHourTimes = (): TimeString[] =>
  Array.from({ length: 48 }, (_time, index) => {
    const hour = String(Math.floor(index / 2)).padStart(2, '0');
    return `${hour}:${index % 2 ? '30' : '00'}`;
  });

const toNumber = (time: TimeString) => parseInt(time.replace(':', ''), 10);

/** For sorting. What isn't a time counts as equal to every other. */
export function compareTimes(a: TimeString, b: TimeString) {
  if (toNumber(a) > toNumber(b)) return 1;
  return toNumber(a) < toNumber(b) ? -1 : 0;
}

/** Sorts the given list itself and returns it: hand over a copy of what others read. */
export const sortTimes = (times: TimeString[] = []) => times.sort(compareTimes);

/** The present moment in UTC, "2024-05-01T12:34:56". */
export const nowIsoSeconds = () => new Date().toISOString().slice(0, 19);
