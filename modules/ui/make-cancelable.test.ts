/*
 * Checks that `cancel` counts before the answer is passed on, and not after.
 */
import { expect, it } from 'vitest';
import { makeCancelable } from './make-cancelable';

it('leaves answers behind that come after the end', async () => {
  for (const late of [Promise.resolve(1), Promise.reject(new Error('offline'))]) {
    const { promise, cancel } = makeCancelable(late);
    // Still in time for a settled promise, as `finally` runs its callback later, in a microtask.
    cancel();
    await expect(promise).rejects.toEqual({ isCanceled: true });
  }
  const { promise, cancel } = makeCancelable(Promise.resolve(1));
  await promise;
  cancel();
  await expect(promise).resolves.toBe(1);
});
