/*
 * Checks the month grid against the calendar, and the times of day for their order and number. The
 * month cases differ in where the first day falls and which day opens the week, as these two
 * decide how many weeks are needed.
 */
import { expect, it } from 'vitest';
import { getMonthMatrix } from './days';
import { compareTimes, getHalfHourTimes, sortTimes } from './times';

const column = (week: number[], day: number) => week.indexOf(day);

// June 2025 begins on a Sunday. With Monday first, 6 empty places and 30 days fill 6 weeks; with
// Sunday first, 5 are enough.
it.each([
  // year, month, first column, weeks, columns of the first and the last day
  { year: 2025, month: 6, sundayFirst: false, weeks: 6, first: 6, last: 0 },
  { year: 2025, month: 6, sundayFirst: true, weeks: 5, first: 0, last: 1 },
  { year: 2021, month: 2, sundayFirst: false, weeks: 4, first: 0, last: 6 },
  { year: 2024, month: 2, sundayFirst: true, weeks: 5, first: 4, last: 4 },
])('lays out $month/$year, Sunday first: $sundayFirst', ({ year, month, sundayFirst, weeks, first, last }) => {
  const matrix = getMonthMatrix(year, month, sundayFirst);
  const days = matrix.flat().filter(Boolean);
  expect(matrix.map((week) => week.length)).toEqual(Array(weeks).fill(7));
  expect(days).toEqual(days.map((_day, index) => index + 1));
  // `Date` counts months from 0, so `month` means the next one here, and its day 0 is the last day
  // of the month in question.
  expect(days).toHaveLength(new Date(year, month, 0).getDate());
  expect([column(matrix[0]!, 1), column(matrix.at(-1)!, days.length)]).toEqual([first, last]);
});

it('orders times', () => {
  const times = ['14:00', '09:30', '10:00'];
  expect(sortTimes(times)).toBe(times);
  expect(times).toEqual(['09:30', '10:00', '14:00']);
  expect(sortTimes()).toEqual([]);
  // An empty text gives NaN, which is neither greater nor less, hence the last 0.
  expect([compareTimes('18:00', '18:00'), compareTimes('23:30', '00:00'), compareTimes('', '09:00')]).toEqual([0, 1, 0]);
  const halfHours = getHalfHourTimes();
  expect([halfHours[0], halfHours[1], halfHours[47], new Set(halfHours).size]).toEqual(['00:00', '00:30', '23:30', 48]);
});
