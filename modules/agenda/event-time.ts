import { format } from 'date-fns';

/** How changes of events name a time of the wall clock. */
export const toEventTime = (time: Date) => format(time, "yyyy-MM-dd'T'HH:mm:00.000");

const OCCURRENCE = /^(.+)\.(-?\d+)$/;

/** An occurrence's id as the id of its event, which may have points of its own, and its start in milliseconds. */
export function readOccurrenceId(id: string) {
  const [, eventId, instanceTime] = OCCURRENCE.exec(id) ?? [];
  return eventId === undefined ? undefined : { eventId, instanceTime: Number(instanceTime) };
}
