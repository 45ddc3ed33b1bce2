/*
 * Checks which guest tab lights up for a path and which paths count as the inside of a
 * conversation or a booking.
 */
import { expect, test } from 'vitest';
import { GUEST_TABS, HOST_TABS, isOpen, isWithinInbox } from './tabs';

test.each([
  ['/', '/'],
  ['/s/italy/rome/', undefined],
  ['/schedule/', '/schedule/'],
  ['/action/', '/messages/'],
  ['/messages/123/chat/', '/messages/'],
  ['/archived-bookings/', undefined],
])('on %s the tab of %s is open', (path, href) => {
  // The whole list of open tabs is compared, so a path that lit two tabs would fail as well.
  expect(GUEST_TABS.filter((tab) => isOpen(tab, path)).map((tab) => tab.href)).toEqual(href ? [href] : []);
});

test('knows a host’s home, and where a phone needs all its room', () => {
  expect(HOST_TABS.filter((tab) => isOpen(tab, '/host/home/')).map((tab) => tab.href)).toEqual(['/host/home/']);
  const paths = ['/messages/chat/123/', '/schedule/1/details/', '/messages/', '/experience/1/chat/'];
  expect(paths.map(isWithinInbox)).toEqual([true, true, false, false]);
});
