/*
 * Words the span between a first trip and a given moment in whole years and the days left over,
 * leaving out whichever is zero.
 */
import { addYears, differenceInDays, differenceInYears, parseISO } from 'date-fns';

const count = (number: number, unit: string) => (number ? `${number} ${number === 1 ? unit : `${unit}s`}` : '');

/** How long somebody has hosted: "2 years 1 day". */
export function getTimeAsHost(firstTrip: string, now: number) {
  const first = parseISO(firstTrip);
  const years = differenceInYears(now, first);
  // Days count from the last anniversary: 2025-01-01 plus 2 years is 2027-01-01, which leaves 1
  // day until 2027-01-02.
  return [count(years, 'year'), count(differenceInDays(now, addYears(first, years)), 'day')].filter(Boolean).join(' ');
}
