/*
 * Moves a fake clock to check when a rest counts as over.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { StorageTimeout } from './storage-timeout';

afterEach(() => void vi.useRealTimers());

it('rests for whole days, and for one before the first time where that is wanted', () => {
  vi.useFakeTimers({ now: new Date(2027, 4, 3, 12) });
  expect(StorageTimeout.create('ready').check()).toBe(true);
  const banner = StorageTimeout.create('banner');
  const checkOn = (day: number, hour = 12) => {
    vi.setSystemTime(new Date(2027, 4, day, hour));
    return banner.check(false);
  };
  // The first check starts a rest of one day at noon on the 3rd: 23 hours later no whole day has
  // passed, at 24 one has.
  expect([checkOn(3), checkOn(4, 11), checkOn(4)]).toEqual([false, false, true]);
  // Counts from noon on the 4th, where the last check left the clock.
  banner.setTimeoutForDays(5);
  expect([checkOn(8), checkOn(9)]).toEqual([false, true]);
});
