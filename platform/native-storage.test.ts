/*
 * Checks both ways a read can fail, with a fake store that answers late, as a callback would.
 */
import { expect, test, vi } from 'vitest';
import { NativeStorageWrapper } from './native-storage';

test('what is missing or unreadable on the phone counts as absent', async () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  // "unreadable" does succeed, but with JSON that is cut off, so the failure comes from parsing.
  const getItem: PhoneStorage['getItem'] = (key, success, failure) =>
    void setTimeout(() => (key === 'missing' ? failure(new Error(key)) : success('{"half')));
  window.phone = { storage: { getItem } } as Phone;
  for (const key of ['missing', 'unreadable']) expect(await new NativeStorageWrapper().getOrElse(key, 'absent')).toBe('absent');
});
