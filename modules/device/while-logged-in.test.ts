/*
 * Runs whileLoggedIn with the real wakeUps$ on a fake background plugin, and counts how often the
 * plugin is configured, finished and stopped. The fake keeps the callback given to configure, so
 * wakeUp can play the phone, and it has to be configured by a login first.
 */
import { Subject, mergeMap } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { wakeUps$ } from 'platform/native/wake-ups';
import { whileLoggedIn } from './while-logged-in';

afterEach(() => delete window.phone);

test('work in the background lasts as long as a login, or until it fails; the phone always learns that it is over', async () => {
  let wake: () => void;
  const plugin = {
    configure: vi.fn<(woken: () => void) => void>((woken) => void (wake = woken)),
    finish: vi.fn(),
    stop: vi.fn(),
  };
  window.phone = { device: { platform: 'iOS' }, backgroundFetch: plugin } as unknown as Phone;
  const work = vi.fn<() => Promise<void>>().mockResolvedValue();
  const accountId$ = new Subject<string | null>();
  whileLoggedIn(accountId$, 'Work', wakeUps$.pipe(mergeMap(({ finish }) => work().finally(finish))));
  const wakeUp = async () => {
    wake();
    // A timer fires after the pending promise callbacks, so work and its finally are over by then.
    await new Promise((resolve) => setTimeout(resolve));
  };

  accountId$.next('emma');
  accountId$.next('giulia');
  await wakeUp();
  expect([plugin.configure, work, plugin.finish].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  accountId$.next(null);
  expect(plugin.stop).toHaveBeenCalledTimes(1);

  accountId$.next('emma');
  work.mockRejectedValueOnce(new Error('offline'));
  await wakeUp();
  // Counts run on from the first login: finally reports the failed work too, and the error itself
  // brings the second stop.
  expect([plugin.configure, plugin.finish, plugin.stop].map(({ mock }) => mock.calls.length)).toEqual([2, 2, 2]);
});
