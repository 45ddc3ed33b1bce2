/*
 * Runs the retries of lost code on a fake clock, with the page's reload replaced by a mock.
 * Whether `fetch` answers decides the path: with the site there a reload is tried, without it the
 * loading goes on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchPart, importWithRetry } from './import-with-retry';

const reload = vi.fn();
const lost = (name: string) => new TypeError(`Failed to fetch dynamically imported module: /assets/${name}.js`);

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(window.location, 'reload').mockImplementation(reload);
  vi.stubGlobal('fetch', async () => new Response());
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  // Causes of earlier reloads are kept here, and a cause found among them brings no second reload.
  sessionStorage.clear();
  reload.mockClear();
  document.body.replaceChildren();
});

test('a part that was lost with the line is there soon after it', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  const load = vi.fn(async () => 'part').mockRejectedValue(lost('menu'));
  const part = importWithRetry(load);
  // One round tries at 0, 0, 1, 3 and 6 seconds, then rests for five, so a minute ends within a
  // rest that "online" cuts short.
  await vi.advanceTimersByTimeAsync(60_000);
  load.mockResolvedValue('part');
  window.dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);
  expect(await part).toBe('part');
  expect(reload).not.toHaveBeenCalled();
});

test('a part that is gone brings a new page, once', async () => {
  const load = () => Promise.reject(lost('page'));
  // Once a reload is under way this promise never settles, so it can't be awaited.
  void fetchPart(load);
  await vi.advanceTimersByTimeAsync(0);
  expect(reload).toHaveBeenCalledOnce();
  const again = fetchPart(load).catch(String);
  await vi.advanceTimersByTimeAsync(0);
  expect(await again).toContain('page.js');
  expect(reload).toHaveBeenCalledOnce();
});

test('no new page comes over what somebody has typed', async () => {
  const field = document.body.appendChild(document.createElement('textarea'));
  // A field counts as filled only while it has a box on screen.
  vi.spyOn(field, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList);
  field.value = 'Dear Noemi';
  field.dispatchEvent(new Event('input', { bubbles: true }));
  void importWithRetry(() => Promise.reject(lost('menu')));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(reload).not.toHaveBeenCalled();
  field.value = '';
  // Each round now fails at once and rests for five seconds, so ten hold another attempt.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(reload).toHaveBeenCalledOnce();
});
