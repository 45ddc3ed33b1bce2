import { parse, set } from 'date-fns';

/** Joins a day ("yyyy-MM-dd") and a time of day ("HH:mm") on the local clock. */
export function createDateTime(day: string, time: string) {
  const [hours, minutes] = time.split(':');
  if (minutes === undefined) throw new Error(`Could not create datetime: time-string invalid: [${time}]`);
  return set(parse(day, 'yyyy-MM-dd', new Date()), {
    hours: parseInt(hours!, 10),
    minutes: parseInt(minutes, 10),
    seconds: 0,
    milliseconds: 0,
  });
}
