/*
 * Checks where the menu actions lead, by running them against the real browser history and
 * comparing path and query afterwards. Invitations are checked through a mocked window.open
 * instead, since they must leave the history alone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { browserHistory } from 'core/navigation/history';
import { settings } from 'core/settings';
import { menuActions } from './menu-actions';

const menu = menuActions();
const origin = settings.productOrigin;
const place = () => browserHistory.location.pathname + browserHistory.location.search;
const booked = (country: string, locality: string) => ({
  location: { location: { lat: 0, lon: 0 }, components: { country, locality } },
});

// Each test starts from the same conversation, which the relative actions build on. The log is
// silenced because goTo writes to it.
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  browserHistory.push('/messages/42/chat/?x=1');
});

// Going to an absolute address keeps its path only, so "?a=1" is dropped. Changing the tab swaps
// the last segment and keeps the query: "/messages/42/chat/?x=1" becomes
// "/messages/42/details/?x=1".
test.each([
  ['an address of the product', () => menu.goTo(`${origin}/s/rome/?a=1`), '/s/rome/'],
  ['another tab', () => menu.toDetails(), '/messages/42/details/?x=1'],
  ['back to the list', () => menu.goBack(), '/messages/'],
  ['a place', () => menu.findThingsToDoIn('United Kingdom', 'London'), '/s/united-kingdom/london/'],
  ['a city without its country', () => menu.findThingsToDoIn(undefined, 'London'), '/s/'],
  [
    'the place of a booking',
    () => menu.findThingsToDoFromBooking(booked('Netherlands', 'Den Haag')),
    '/s/the-netherlands/den-haag/',
  ],
  ['an id that is a path', () => menu.toSelectedMessage('../admin'), '/messages/..%2Fadmin/chat/'],
  [
    'a request',
    () => menu.toNewOffer({ contact: { id: 'c' }, aggregate: { lastUserRequest: { id: 'r' } } }),
    '/create-personalized-offer/r/request/',
  ],
])('goes to %s', (_what, go, expected) => {
  go();
  expect(place()).toBe(expected);
});

test('invitations open outside the program', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  menu.goTo('/invite/7/');
  menu.goTo('https://www.tavendi.example/invite/8/');
  menu.goTo('javascript:alert(1)/invite/');
  menu.goTo('//elsewhere.example/invite/');
  menu.goTo('https://elsewhere.example/invite/');
  // Just the first two keep their plain meaning; the others are joined to the product's origin as
  // a path.
  expect(open.mock.calls).toEqual([
    [`${origin}/invite/7/`, '_system'],
    ['https://www.tavendi.example/invite/8/', '_system'],
    [`${origin}/javascript:alert(1)/invite/`, '_system'],
    [`${origin}/elsewhere.example/invite/`, '_system'],
    [`${origin}/https://elsewhere.example/invite/`, '_system'],
  ]);
  expect(place()).toBe('/messages/42/chat/?x=1');
});
