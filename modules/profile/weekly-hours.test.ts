/*
 * Pins down the arithmetic of hosting hours and the times that the fields offer for them. The
 * cases cover the weekly sum, what a changed start or end does to the other, the round trip to the
 * stored form, and the bounds of the hour and minute choices.
 */
import { expect, test } from 'vitest';
import { getHours, getInitialHour, getInitialMinutes, getMinutes } from './time-options';
import { earliestEnd, getWeeklyHostingHours, readHostingHours, withTimes, writeHostingHours } from './weekly-hours';

// The whole week is 7 × 899 = 6293 minutes, or 419.5 quarters, which rounds to 420 and so to 105
// hours.
test.each([
  [
    'one day, and a half',
    [
      ['9:00', '17:00'],
      ['9:00', '12:30'],
    ],
    11.5,
  ],
  ['a whole week to the last minute', Array(7).fill(['9:00', '23:59']), 105],
  ['a day that lacks its end', [['9:00', '']], 0],
])('a week of %s', (_, days, hours) => {
  expect(getWeeklyHostingHours(days.map(([from, to]) => ({ from: from!, to: to! })))).toBe(hours);
});

// An end equal to the start is refused like an earlier one, hence the first case.
test.each([
  ['a start at the old end empties the end', { from: '17:00' }, '17:00', ''],
  ['a start before it keeps it', { from: '9:45' }, '9:45', '17:00'],
  ['after the last start only midnight is left', { from: '23:45' }, '23:45', '23:59'],
  ['an end before the start has to be chosen anew', { to: '8:15' }, '9:00', ''],
])('%s', (_, times, from, to) => {
  expect(withTimes({ weekday: 'MO', from: '9:00', to: '17:00' }, times)).toEqual({ weekday: 'MO', from, to });
});

test('the backend has its hours with two digits', () => {
  const stored = [{ weekday: { weekday: 'MO' as const }, from: '09:00', to: '17:30' }];
  const shown = readHostingHours(stored);
  expect(shown).toEqual([{ weekday: 'MO', from: '9:00', to: '17:30' }]);
  expect(writeHostingHours(shown)).toEqual(stored);
});

// A quarter of an hour after 23:45 would be 24:00, so `earliestEnd` stops at 23:59 and leaves 59
// as the only choice.
test.each<[string, { min?: string; max?: string }, string, string[]]>([
  ['a start', { max: '23:45' }, '23', ['00', '15', '30', '45']],
  ['an end in the hour of its start', { min: '9:30' }, '9', ['30', '45']],
  ['an end later on', { min: '9:30' }, '10', ['00', '15', '30', '45']],
  ['an end late at night', { min: '9:30' }, '23', ['00', '15', '30', '45', '59']],
  ['an end after the last start', { min: earliestEnd('23:45') }, '23', ['59']],
])('the minutes of %s', (_, bounds: { min?: string; max?: string }, selectedHour, minutes) => {
  expect(getMinutes({ ...bounds, stepSize: 15, selectedHour })).toEqual(minutes);
  expect(getHours(bounds)[0]).toBe(bounds.min?.split(':')[0] ?? '0');
});

// The later of the two times wins. As text '10:00' would sort before '9:45', so the last case
// needs a comparison by number.
test.each([
  [undefined, undefined, '0:00'],
  ['', '9:30', '9:30'],
  ['8:50', '9:45', '9:45'],
  ['10:00', '9:45', '10:00'],
])('a field with %s that begins at %s opens at %s', (defaultValue, min, time) => {
  expect(`${getInitialHour({ defaultValue, min })}:${getInitialMinutes({ defaultValue, min })}`).toBe(time);
});
