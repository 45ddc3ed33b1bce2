import { addDays, addHours, endOfDay, format, isSameDay, isValid, parseISO, startOfHour } from 'date-fns';
import deepEqual from 'fast-deep-equal';
import type { TextKey } from 'core/i18n/translator';
import { withChangedFields } from 'core/queries/with-changed-fields';
import type { EventRecurrence } from 'core/records/agenda';
import { toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import type { EventInstance } from './event-instance';

export interface EventFormValues {
  title: string;
  /** While it is on, the times keep their values but don't count. */
  fullDay: boolean;
  dateStart: DateString;
  timeStart: TimeString;
  dateEnd: DateString;
  timeEnd: TimeString;
  recurrence: EventRecurrence;
}

/** What is wrong, by the field below which it stands. */
type EventFormErrors = Partial<Record<'dateStart' | 'dateEnd' | 'recurrence' | 'title' | 'submit', TextKey>>;

const MIDNIGHT = '00:00';
const timeText = (time: Date): TimeString => format(time, 'HH:mm');
const at = (date: DateString, time: TimeString) => parseISO(`${date}T${time}`);

const startingAt = (start: Date) => ({ dateStart: toDateString(start), timeStart: timeText(start) });
const endingAt = (end: Date) => ({ dateEnd: toDateString(end), timeEnd: timeText(end) });

/** What the form shows of an event that is there. */
export function valuesOf(instance: EventInstance): EventFormValues {
  const { event, start, end } = instance;
  return {
    title: event.summary,
    fullDay: isSameDay(start, end) && instance.isFullDay(start),
    recurrence: event.recurrence,
    ...startingAt(start),
    ...endingAt(end),
  };
}

/**
 * An hour from the next full one on, or from the same time of another day; with a last day as well, up to that time. An hour
 * that would end at midnight, on the next day, gives way to the one after it.
 */
export function newEventValues(now: Date, first?: DateString, last?: DateString): EventFormValues {
  const nextHour = addHours(startOfHour(now), now.getHours() === 22 ? 2 : 1);
  const asked = first ? at(first, timeText(nextHour)) : nextHour;
  // Late in the evening the next hour of this day has long been.
  const start = isValid(asked) && asked > now ? asked : nextHour;
  const lastTime = timeText(start) === MIDNIGHT ? '23:59' : timeText(start); // the last day counts, too
  const end = first && last && last !== first ? at(last, lastTime) : addHours(start, 1);
  return {
    title: '',
    fullDay: false,
    recurrence: '',
    ...startingAt(start),
    ...endingAt(isValid(end) ? end : addHours(start, 1)),
  };
}

/** What ends at midnight takes nothing of the day that begins then: it is no entire day of the event. */
export function withFullDay(values: EventFormValues, fullDay: boolean): EventFormValues {
  const { dateStart, dateEnd, timeEnd } = values;
  if (timeEnd !== MIDNIGHT || !dateEnd || (fullDay && dateEnd <= dateStart)) return { ...values, fullDay };
  return { ...values, fullDay, dateEnd: toDateString(addDays(parseISO(dateEnd), fullDay ? -1 : 1)) };
}

/** The event's two ends; entire days from their first moment to their last. */
export function rangeOf({ fullDay, dateStart, timeStart, dateEnd, timeEnd }: EventFormValues) {
  return fullDay
    ? { begin: at(dateStart, MIDNIGHT), end: endOfDay(parseISO(dateEnd)) }
    : { begin: at(dateStart, timeStart), end: at(dateEnd, timeEnd) };
}

/** As a number on a clock that is never changed, by which every day has 24 hours. Not a number while it is being typed. */
const onTheWall = (date: DateString, time: TimeString) => Date.parse(`${date}T${time}Z`);

/** How long an event lasts by the clock on the wall, in milliseconds. */
export const lengthOf = ({ dateStart, timeStart, dateEnd, timeEnd }: EventFormValues) =>
  onTheWall(dateEnd, timeEnd) - onTheWall(dateStart, timeStart);

/** Moves the end along with a changed start, so that the event keeps its length. */
export function withEndAfter(values: EventFormValues, length: number): EventFormValues {
  const end = onTheWall(values.dateStart, values.timeStart) + length;
  if (Number.isNaN(end)) return values;
  const [dateEnd, timeEnd] = new Date(end).toISOString().split('T') as [string, string];
  return { ...values, dateEnd, timeEnd: timeEnd.slice(0, 5) };
}

/** Nothing when the values can be saved. */
export function validateEventForm(values: EventFormValues, now = new Date()): EventFormErrors {
  const { begin, end } = rangeOf(values);
  return {
    ...(begin > end && { dateStart: 'HostAgenda.EventForm.startAfterEnd' }),
    ...(!isValid(begin) && { dateStart: 'HostAgenda.EventForm.invalidStart' }),
    ...(values.recurrence && !isSameDay(begin, end) && { recurrence: 'HostAgenda.EventForm.repeatOneDayOnly' }),
    ...(end < now && { dateEnd: 'HostAgenda.EventForm.inThePast' }),
    ...(!isValid(end) && { dateEnd: 'HostAgenda.EventForm.invalidEnd' }),
  };
}

const timesOf = ({ title: _title, recurrence: _recurrence, ...times }: EventFormValues) => times;

/**
 * An event as it stands now, with what was changed of it in a form. `before` is what the form began with and what it sent without
 * an answer. Nothing where the two don't go together, as when it was moved elsewhere, too.
 */
export function withOwnChanges(now: EventFormValues, before: readonly EventFormValues[], after: EventFormValues) {
  const has = (times: EventFormValues) => (known: EventFormValues) => deepEqual(timesOf(known), timesOf(times));
  const isMovedTwice = ![...before, after].some(has(now)) && !before.every(has(after));
  const values = withChangedFields(now, before, after);
  return isMovedTwice || Object.keys(validateEventForm(values)).length > 0 ? undefined : values;
}
