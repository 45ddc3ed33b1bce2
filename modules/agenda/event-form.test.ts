/*
 * Checks the functions behind the event form, and the popular times, with tables of short texts.
 * `valuesOf` unpacks such a text into form values and `toText` packs them again, so a row can
 * state its result as one string. Times are local, and most cases lie in May 2027. The tests of
 * `withOwnChanges` use 2037 instead, because that function validates against the real clock.
 */
import { expect, test } from 'vitest';
import {
  lengthOf,
  newEventValues,
  validateEventForm,
  withEndAfter,
  withFullDay,
  withOwnChanges,
  type EventFormValues,
} from './event-form';
import { popularTimesOf, touchesPopularTimes } from './popular-times';

/**
 * Handed to the validation as its present moment, so that what counts as past doesn't depend on
 * the day of the run.
 */
const NOW = new Date('2027-05-10T10:20');
const toText = ({ dateStart, timeStart, dateEnd, timeEnd }: EventFormValues) =>
  `${dateStart.slice(5)} ${timeStart} - ${dateEnd.slice(5)} ${timeEnd}`;
const valuesOf = (text: string, rest: Partial<EventFormValues> = {}): EventFormValues => {
  // A text such as `05-12 10:00 - 05-12 11:00` splits into five parts; the gap in the pattern
  // skips the dash. The year is added below, and `rest` comes last so that a row can override what
  // it likes.
  const [dateStart = '', timeStart = '', , dateEnd = '', timeEnd = ''] = text.split(' ');
  const dates = { dateStart: `2027-${dateStart}`, timeStart, dateEnd: `2027-${dateEnd}`, timeEnd };
  return { title: '', fullDay: false, recurrence: '', ...dates, ...rest };
};

// At 22:20 the hour from 23:00 would end at midnight, on the next day, so the event begins at
// 00:00 instead. At 23:20 with the same day asked for, 00:00 of that day is long past, and the
// next full hour wins. A last day counts in full when the start is midnight, hence 23:59.
test.each([
  { now: '10:20', start: undefined, end: undefined, values: '05-10 11:00 - 05-10 12:00' },
  { now: '10:00', start: undefined, end: undefined, values: '05-10 11:00 - 05-10 12:00' },
  { now: '22:20', start: undefined, end: undefined, values: '05-11 00:00 - 05-11 01:00' },
  { now: '23:20', start: undefined, end: undefined, values: '05-11 00:00 - 05-11 01:00' },
  { now: '10:20', start: '2027-05-15', end: undefined, values: '05-15 11:00 - 05-15 12:00' },
  { now: '22:20', start: '2027-05-15', end: undefined, values: '05-15 00:00 - 05-15 01:00' },
  { now: '23:20', start: '2027-05-10', end: undefined, values: '05-11 00:00 - 05-11 01:00' },
  { now: '10:20', start: '2027-05-15', end: '2027-05-17', values: '05-15 11:00 - 05-17 11:00' },
  { now: '23:20', start: '2027-05-15', end: '2027-05-17', values: '05-15 00:00 - 05-17 23:59' },
])('begins a new event at $now for $start $end', ({ now, start, end, values }) => {
  expect(toText(newEventValues(new Date(`2027-05-10T${now}`), start, end))).toBe(values);
});

// Lengths are taken by the clock on the wall. Where 28 March has 23 hours, adding 23 hours and 59
// minutes of real time to its midnight would end at 00:59 on the 29th; the expected end is 23:59
// on the 28th. This shows just in a time zone with such a change.
test.each([
  ['05-10 10:00 - 05-10 11:30', '05-12 14:00', '05-12 14:00 - 05-12 15:30'],
  // The clocks change on 28 March and 31 October.
  ['03-24 00:00 - 03-24 23:59', '03-28 00:00', '03-28 00:00 - 03-28 23:59'],
  ['10-30 20:00 - 10-31 08:00', '11-05 20:00', '11-05 20:00 - 11-06 08:00'],
])('%s keeps its length when it begins at %s', (before, start, after) => {
  const [dateStart = '', timeStart = ''] = start.split(' ');
  const values = valuesOf(before);
  const moved = withEndAfter({ ...values, dateStart: `2027-${dateStart}`, timeStart }, lengthOf(values));
  expect(toText(moved)).toBe(after);
});

// An end at 00:00 on the 13th takes nothing of that day, so the last entire day is the 12th.
// Switching back must restore the 13th, which the second expectation checks. An end at 08:00 does
// take some of the day and stays.
test.each([
  ['05-12 22:00 - 05-13 00:00', '05-12 22:00 - 05-12 00:00'],
  ['05-12 22:00 - 05-13 08:00', '05-12 22:00 - 05-13 08:00'],
])('entire days of %s are those that it takes something of', (times, entireDays) => {
  const values = withFullDay(valuesOf(times), true);
  expect(toText(values)).toBe(entireDays);
  expect(toText(withFullDay(values, false))).toBe(times);
});

// In the fourth row the stored times, those of the form and those it began with all differ, so
// nothing is stored. In the last row the form leaves the times alone, but a weekly event that now
// ends a day later fails the validation.
test.each<[string, Partial<EventFormValues>, Partial<EventFormValues>, Partial<EventFormValues> | undefined]>([
  // what was changed elsewhere, and in the form; what is stored
  ['a title', { timeStart: '15:00', timeEnd: '16:00' }, { title: 'Nap' }, { title: 'Nap', timeStart: '15:00', timeEnd: '16:00' }],
  ['other times', { title: 'Nap' }, { timeEnd: '12:00' }, { title: 'Nap', timeEnd: '12:00' }],
  ['the same times', { timeEnd: '12:00' }, { timeEnd: '12:00' }, { timeEnd: '12:00' }],
  ['times that were moved', { timeStart: '15:00', timeEnd: '16:00' }, { timeEnd: '12:00' }, undefined],
  ['a repetition of what spans a night by now', { dateEnd: '2037-05-13' }, { recurrence: 'WEEKLY' }, undefined],
])('a form that changes %s leaves alone what was changed elsewhere', (_, elsewhere, here, stored) => {
  // The dates are far ahead because an event that has ended would fail the validation, and the
  // result would be undefined.
  const before = { ...valuesOf('05-12 10:00 - 05-12 11:00'), dateStart: '2037-05-12', dateEnd: '2037-05-12' };
  const values = withOwnChanges({ ...before, ...elsewhere }, [before], { ...before, ...here });
  // For rows that expect nothing, `stored &&` passes undefined on instead of a set of values.
  expect(values).toEqual(stored && { ...before, ...stored });
});

test('a time that is put back after it was stored without an answer is stored so', () => {
  const before = { ...valuesOf('05-12 10:00 - 05-12 11:00'), dateStart: '2037-05-12', dateEnd: '2037-05-12' };
  const tried = { ...before, timeStart: '15:00', timeEnd: '16:00' };
  // The event now stands at 15:00 to 16:00 and the form is back at 10:00. As `tried` is among the
  // known states, those times don't count as a move made elsewhere, and the earlier ones are
  // stored.
  expect(withOwnChanges(tried, [before, tried], before)).toEqual(before);
});

// Entire days run to their last moment, so 12:00 to 11:00 is no error then, and a day that began
// before `NOW` isn't past. Comparisons with an invalid date are false, so 05-99 yields just the
// two errors for invalid dates.
test.each<[string, Partial<EventFormValues>, string[]]>([
  ['05-12 10:00 - 05-12 11:00', { recurrence: 'WEEKLY' }, []],
  ['05-12 12:00 - 05-12 11:00', {}, ['dateStart: startAfterEnd']],
  ['05-12 12:00 - 05-12 11:00', { fullDay: true }, []],
  ['05-10 08:00 - 05-10 09:00', { fullDay: true }, []],
  ['05-12 10:00 - 05-13 11:00', { recurrence: 'WEEKLY' }, ['recurrence: repeatOneDayOnly']],
  ['05-12 10:00 - 05-10 09:00', {}, ['dateStart: startAfterEnd', 'dateEnd: inThePast']],
  ['05-99 10:00 - 05-99 11:00', {}, ['dateStart: invalidStart', 'dateEnd: invalidEnd']],
])('finds what is wrong with %s %o', (dates, rest, wrong) => {
  const errors = Object.entries(validateEventForm(valuesOf(dates, rest), NOW));
  // Compares the field with the last part of the text key, in the order in which the validator
  // adds its errors.
  expect(errors.map(([field, key]) => `${field}: ${key.split('.').at(-1)}`)).toEqual(wrong);
});

test.each([
  { locality: 'Paris', timeStart: '09:30', timeEnd: '10:30', isTouched: true },
  { locality: 'Paris', timeStart: '08:00', timeEnd: '12:00', isTouched: false },
  { locality: 'Paris', timeStart: '11:00', timeEnd: '14:00', isTouched: false },
  { locality: 'hanoi', timeStart: '12:00', timeEnd: '19:00', isTouched: true },
  { locality: 'Utrecht', timeStart: '09:00', timeEnd: '11:00', isTouched: false },
])('$timeStart to $timeEnd is popular in $locality: $isTouched', ({ locality, isTouched, ...times }) => {
  // A row builds one published experience around its locality. Where no ranges come back, an empty
  // list takes their place.
  const ranges = popularTimesOf({ experiences: [{ status: 'PUBLISHED', details: { address: { components: { locality } } } }] });
  expect(touchesPopularTimes(ranges ?? [], times)).toBe(isTouched);
});
