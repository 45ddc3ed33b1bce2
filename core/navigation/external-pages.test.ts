/*
 * Checks that openExternalPage, in an app build, puts newstyle=true ahead of a fragment, joined by
 * "?" or, where the address already has a query, by "&".
 */
import { expect, test, vi } from 'vitest';
import { platformTests } from 'platform/device';
import { openExternalPage } from './external-pages';

test.each([
  ['https://tours.example/edit#id=5', 'https://tours.example/edit?newstyle=true#id=5'],
  ['https://tours.example/edit?a=1', 'https://tours.example/edit?a=1&newstyle=true'],
])('the app marks %s before its fragment', async (url, opened) => {
  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(true);
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await openExternalPage(url);
  expect(open).toHaveBeenCalledWith(opened, '_system');
});
