/*
 * Builds calendars from short iCalendar texts and checks what comes out: minutes taken of a day,
 * expanded series, the order of occurrences and the text written back. `vevent` makes the text,
 * `entry` wraps it as a stored record and `calendarOf` reads the records into a `Calendar`. Most
 * dates lie in May 2021; two tests use the end of March 2027, when clocks in Europe go forward.
 */
import { expect, test, vi } from 'vitest';
import type { AgendaEntry, EventRecurrence } from 'core/records/agenda';
import { Calendar } from './calendar';
import { Event } from './event';

const entry = (ical: string, experienceId: string | null = null): AgendaEntry => ({
  ical,
  experienceId,
  created_at: '2021-04-01T08:00:00',
  last_modified_at: null,
  deleted_at: null,
});
const vevent = (id: string, start: string, end: string, ...lines: string[]) =>
  ['BEGIN:VEVENT', `UID:${id}`, `DTSTART:${start}`, `DTEND:${end}`, ...lines, 'END:VEVENT'].join('\r\n');
const calendarOf = (...entries: AgendaEntry[]) => Calendar.fromIcalStrings('giulia', entries);
/**
 * Months count from 0, so 4 is May.
 */
const days = (...numbers: number[]) => numbers.map((day) => new Date(2021, 4, day));

// `on` maps a day of May to the first and last minute taken, counted from midnight, and the type.
// From 9:00 to 10:30 gives 540 to 630. A day that the event doesn't take has an undefined type,
// whatever its minutes say.
test.each([
  { name: 'part of a day', start: '10T090000', end: '10T103000', on: { 10: [540, 630, 'partial'], 11: [0, 1440, undefined] } },
  { name: 'a whole day', start: '10T000000', end: '10T235959', on: { 10: [0, 1439, 'fullday'] } },
  {
    name: 'two nights',
    start: '10T200000',
    end: '12T080000',
    on: { 10: [1200, 1440, 'partial'], 11: [0, 1440, 'fullday'], 12: [0, 480, 'partial'] },
  },
  { name: 'a booked day', start: '10T000000', end: '10T235959', own: 'X-TRIPID:7', on: { 10: [0, 1439, 'booking'] } },
  {
    name: 'an evening until midnight',
    start: '10T200000',
    end: '11T000000',
    on: { 10: [1200, 1440, 'partial'], 11: [0, 0, undefined] },
  },
  { name: 'a time with a zone', start: '10T090000Z', end: '10T100000Z', on: { 10: [540, 600, 'partial'] } },
])('tells what an event takes of a day: $name', ({ start, end, own, on }) => {
  const ical = vevent('a', `202105${start}`, `202105${end}`, ...(own ? [own] : []));
  const [event] = calendarOf(entry(ical)).occurrences(new Date(2021, 4, 1), new Date(2021, 4, 31));
  // Keys of an object are strings, so each is turned into a number for the date and kept as it is
  // for the comparison.
  const told = Object.keys(on).map((number) => {
    const [day] = days(Number(number));
    return [number, [...event!.minutesOfDayBlocked(day!), event!.eventType(day!)]];
  });
  expect(Object.fromEntries(told)).toEqual(on);
});

test('expands a series without its exceptions, and names each occurrence', () => {
  // Weekly from 3 May gives 3, 10, 17, 24 and 31; the exception takes out the 17th.
  const series = vevent('a.b', '20210503T100000', '20210503T110000', 'RRULE:FREQ=WEEKLY', 'EXDATE:20210517T100000');
  const calendar = calendarOf(entry(series, 'tour'), entry(vevent('late', '20210510T100000', '20210510T100000')));
  const month = calendar.getMonthView(new Date(2021, 4, 20));
  const blocked = Array.from({ length: 31 }, (_, i) => i + 1).filter((day) => month.getAvailability(days(day)[0]!).experience);
  expect(blocked).toEqual([3, 10, 24, 31]);
  // Both start at 10:00, so the entry that was passed last comes first. An occurrence's id is the
  // event's id, a dot and its start in milliseconds, and the event's id may itself contain a dot.
  expect(calendar.onDate(days(10)[0]!).map(({ id }) => id)).toEqual([
    `late.${new Date(2021, 4, 10, 10).getTime()}`,
    `a.b.${new Date(2021, 4, 10, 10).getTime()}`,
  ]);
});

test('leaves out what can’t be read, and what ends before it begins', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // The title contains the closing words of an event, which must be read as text and not end it
  // early.
  const good = vevent('good', '20210510T100000', '20210510T110000', 'SUMMARY:END:VEVENT is a fine title', 'X-TRIPPERSONS:4');
  const calendar = calendarOf(entry('BEGIN:VEVENT'), entry(vevent('odd', '20210510T100000', '20210510T090000')), entry(good));
  const events = calendar.onDate(days(10)[0]!).map(({ event }) => event);
  expect(events).toMatchObject([{ id: 'good', summary: 'END:VEVENT is a fine title', persons: 4, guestName: undefined }]);
  expect(events[0]).toMatchObject({ created_at: '2021-04-01T08:00:00', last_modified_at: undefined });
  // Two entries are left out but only one is logged.
  expect(error).toHaveBeenCalledTimes(1);
});

test('writes an event as it reads it', () => {
  // The title below has a semicolon, a comma and a line break, which iCalendar text has to escape,
  // so the round trip covers writing and reading them.
  const told = { begin: new Date(2027, 2, 28, 1), end: new Date(2027, 2, 28, 4), recurrence: 'WEEKLY' as EventRecurrence };
  const { ical, id } = Event.create({ ...told, title: 'Nonna; lunch, nap\nand so on', experienceId: 'tour-1' });
  const read = Event.fromEntry(entry(ical));
  expect(read).toMatchObject({ id, summary: 'Nonna; lunch, nap\nand so on', experienceId: 'tour-1', recurrence: 'WEEKLY' });
  expect([read.start, read.end]).toEqual([told.begin, told.end]);
});

test('names an occurrence as its series does, also in the night that skips its hour', () => {
  // Rome skips from 2:00 to 3:00 on 28 March 2027, so the zone has to be set before any date is
  // made.
  vi.stubEnv('TZ', 'Europe/Rome');
  const series = calendarOf(entry(vevent('a', '20270301T020000', '20270301T060000', 'RRULE:FREQ=DAILY'))).events[0]!;
  const [instance] = series.instancesList(new Date(2027, 2, 28), new Date(2027, 2, 28, 23));
  // The series counts this occurrence at 2:00, an hour that doesn't exist that night. `from` keeps
  // it, while the real start falls at 3:00 and the end stays at 6:00.
  expect(instance!.from).toBe('2027-03-28T02:00:00.000');
  expect([instance!.start.getHours(), instance!.end.getHours()]).toEqual([3, 6]);
  expect(series.instanceAt(instance!.start)).toBe(instance);
  // Another hour of the same day finds the same occurrence, but 28 February finds none, as the
  // series begins on 1 March.
  expect(series.instanceAt(new Date(2027, 2, 28, 12))).toBe(instance);
  expect(series.instanceAt(new Date(2027, 1, 28, 12))).toBeUndefined();
  vi.unstubAllEnvs();
});

test('gives the whole agenda as text that reads as the same agenda', () => {
  const calendar = calendarOf(
    entry(vevent('a', '20210510T100000', '20210510T110000', 'SUMMARY:Yoga'), 'tour'),
    entry(vevent('b', '20210511T100000', '20210511T110000')),
  );
  // Makes events straight from the parsed components, without the stored records, so the
  // experience has to be in the text itself. A missing summary reads as an empty string, a missing
  // experience as undefined.
  const events = calendar.ical.getAllSubcomponents('vevent').map((component) => new Event(component));
  expect(events.map(({ id, summary, experienceId, last_modified_at }) => [id, summary, experienceId, last_modified_at])).toEqual([
    ['a', 'Yoga', 'tour', undefined],
    ['b', '', undefined, undefined],
  ]);
  expect(calendar.getMonthView(new Date(2021, 4, 20)).printMonth()).toBe('May 2021');
});
