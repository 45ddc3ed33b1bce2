/*
 * Checks the arithmetic between two timezone offsets and the memory of offsets by experience. Each
 * row of the table runs through all three conversions, so difference, clock time and day have to
 * agree.
 */
import { expect, it, vi } from 'vitest';
import {
  convertTimeBetweenTimezones,
  getExperienceTimezoneOffset,
  getTimezoneDifference,
  isSameDayAfterShift,
  setExperienceTimezoneOffset,
} from './timezone-offsets';

// Hours and minutes carry the same sign: -03:30 is -3 and -30. In the second row 03:00 less six
// hours is 21:00 on the day before, hence `sameDay: false`.
it.each([
  { from: '+02:00', to: '+02:00', hours: 0, minutes: 0, time: '10:00', there: '10:00', sameDay: true },
  { from: '+01:00', to: '-05:00', hours: -6, minutes: 0, time: '03:00', there: '21:00', sameDay: false },
  { from: '+00:00', to: '+05:30', hours: 5, minutes: 30, time: '20:00', there: '01:30', sameDay: false },
  { from: '+00:00', to: '-03:30', hours: -3, minutes: -30, time: '02:00', there: '22:30', sameDay: false },
  { from: '+09:45', to: '+09:00', hours: 0, minutes: -45, time: '10:00', there: '09:15', sameDay: true },
])('$time at $from is $there at $to', ({ from, to, hours, minutes, time, there, sameDay }) => {
  expect(getTimezoneDifference(from, to)).toEqual({ hoursDifference: hours, minutesDifference: minutes });
  expect(convertTimeBetweenTimezones(time, from, to)).toBe(there);
  expect(isSameDayAfterShift(time, from, to)).toBe(sameDay);
});

it('keeps the clocks of several experiences for a week after the last one', () => {
  vi.useFakeTimers();
  expect(getExperienceTimezoneOffset('one')).toBe('');
  setExperienceTimezoneOffset('one', '+02:00');
  setExperienceTimezoneOffset('two', '-03:30');
  // An unknown id gives undefined while others are held, but an empty text when nothing is held.
  expect(['one', 'two', 'three'].map(getExperienceTimezoneOffset)).toEqual(['+02:00', '-03:30', undefined]);
  // Exactly seven days after the last store, the first entry is gone too.
  vi.advanceTimersByTime(7 * 24 * 60 * 60 * 1000);
  expect(getExperienceTimezoneOffset('one')).toBe('');
  vi.useRealTimers();
});
