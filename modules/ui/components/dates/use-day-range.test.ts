/*
 * Plays presses through useDayRange from several opening ranges and compares the resulting range,
 * where a missing end must be undefined.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useDayRange } from './use-day-range';

const may = (day?: number) => (day ? new Date(2030, 4, day) : undefined);

// With `startsAnew` only the first press drops the old range: from 2, pressing 6 gives 6 alone,
// and 9 then ends it.
test.each([
  { chosen: [], presses: [5, 8], range: [5, 8] },
  { chosen: [], presses: [5, 3, 8], range: [3, 8] },
  { chosen: [], presses: [5, 5], range: [5] },
  { chosen: [2, 6], presses: [4], range: [4] },
  { chosen: [4, 4], presses: [6], range: [6] },
  { chosen: [2], presses: [6], range: [2, 6] },
  { chosen: [2], presses: [6], range: [6], startsAnew: true },
  { chosen: [2], presses: [6, 9], range: [6, 9], startsAnew: true },
])('$chosen and presses on $presses make $range', ({ chosen, presses, range, startsAnew }) => {
  // Each render makes new dates, but the hook keeps those of the first, so isChanged, which
  // compares by identity, stays false.
  const { result } = renderHook(() => useDayRange({ from: may(chosen[0]), to: may(chosen[1]) }, { startsAnew }));
  expect(result.current.isChanged).toBe(false);
  for (const day of presses) act(() => void result.current.pick(may(day)!));
  expect([result.current.from, result.current.to]).toEqual([may(range[0]), may(range[1])]);
  expect(result.current.isChanged).toBe(true);
});
