/*
 * Runs the choice of a maps address through both builds and both kinds of device, with the
 * platform tests replaced by fixed answers.
 */
import { expect, it, vi } from 'vitest';
import { platformTests } from './device';
import { openInExternalMaps } from './maps-app';

it.each([
  { build: 'web', device: 'Android', opens: 'https://www.google.com/maps?daddr=41.9,-12.5' },
  { build: 'web', device: 'iPhone', opens: 'https://maps.apple.com/?daddr=41.9,-12.5' },
  { build: 'app', device: 'Android', opens: 'geo:41.9,-12.5?q=41.9,-12.5' },
  { build: 'app', device: 'iPhone', opens: 'maps:?q=41.9,-12.5' },
])('leads to the maps of the $build on $device', ({ build, device, opens }) => {
  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(build === 'app');
  vi.spyOn(platformTests, 'isIos').mockReturnValue(device === 'iPhone');
  const opened: unknown[] = [];
  // The new window and the page's own address write to one list, so the check also fails when both
  // are used or neither.
  vi.spyOn(window, 'open').mockImplementation((url) => void opened.push(url) as never);
  vi.spyOn(window.location, 'href', 'set').mockImplementation((url) => void opened.push(url));
  openInExternalMaps(41.9, -12.5);
  expect(opened).toEqual([opens]);
});
