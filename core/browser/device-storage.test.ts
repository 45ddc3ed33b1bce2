/*
 * Checks that the device's storage gives null for spoilt text and lets no exception through when
 * the browser refuses every access.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { deviceStorage } from './device-storage';

afterEach(() => vi.unstubAllGlobals());

test('what is closed, full or spoilt reads as empty and stops nobody', () => {
  deviceStorage.writeJson('trip', { id: 1 });
  expect(deviceStorage.readJson('trip')).toEqual({ id: 1 });
  deviceStorage.write('trip', 'no JSON');
  expect(deviceStorage.readJson('trip')).toBeNull();

  const refuse = () => {
    throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
  };
  // Replacing the global works after the import because each call opens `localStorage` anew. A
  // refused write also tries a remove, which is refused too.
  vi.stubGlobal('localStorage', { getItem: refuse, setItem: refuse, removeItem: refuse });
  deviceStorage.write('trip', '2');
  deviceStorage.remove('trip');
  expect(deviceStorage.read('trip')).toBeNull();
});
