/*
 * Opens links through openSchemeLink and the listener for web links, then checks where
 * browserHistory stands and what went to window.open. Fake timers take the place of the pause
 * before scheme links. The stubbed phone stores the listener in openInApp, so beforeEach must have
 * run before a web link can be opened. Logging in ends at a mocked loginWithToken.
 */
import { NEVER, of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { settings } from 'core/settings';
import type { AuthService } from 'modules/auth/auth-service';
import { UnloggedAuthState, type AuthState } from 'modules/auth/auth-state';
import { followUniversalLinks, openSchemeLink } from './deep-links';

const origin = settings.productOrigin;
const loginWithToken = vi.fn<(token: string) => unknown>();
const provide = (state: AuthState) =>
  provideServices({ authState$: of(state), authService: { actions: { loginWithToken } } as unknown as AuthService });

let openInApp: (link: UniversalLink) => void;
beforeEach(() => {
  vi.useFakeTimers();
  // None of the links in the tables leads here, so still being at this address shows that nothing
  // was opened in the app.
  browserHistory.push('/start/');
  vi.spyOn(window, 'open').mockReturnValue(null);
  // Logging in fails unless a test says otherwise. The reset also clears the calls, which the last
  // test counts.
  loginWithToken.mockReset().mockReturnValue(throwError(() => new Error('used up')));
  provide(UnloggedAuthState);
  const universalLinks: Phone['universalLinks'] = { subscribe: (_event, listener) => void (openInApp = listener) };
  window.phone = { universalLinks } as Phone;
  followUniversalLinks();
});
afterEach(() => {
  vi.useRealTimers();
  delete window.phone;
});

const place = () => browserHistory.location.pathname + browserHistory.location.search + browserHistory.location.hash;
/**
 * Undefined as long as window.open hasn't been called, which is what the tables expect of links
 * that stay inside.
 */
const opened = () => vi.mocked(window.open).mock.calls[0]?.[0];

// All leading slashes shrink to one, so the second link becomes a path in the app and can't name
// another host. A foreign scheme opens nothing.
test.each([
  ['tavendi://messages/7/chat/?x=1', '/messages/7/chat/?x=1', undefined],
  ['tavendi:////elsewhere.example/', '/elsewhere.example/', undefined],
  ['tavendi://invite/7/', '/start/', `${origin}/invite/7/`],
  ['another://messages/', '/start/', undefined],
])('%s opens %s in the app and %s outside', async (link, expected, outside) => {
  void openSchemeLink(link);
  // The link waits 200 milliseconds first, so the page mustn't have changed yet.
  expect(place()).toBe('/start/');
  await vi.advanceTimersByTimeAsync(200);
  expect([place(), opened()]).toEqual([expected, outside]);
});

// A hash that starts with a slash or a web address takes the place of the path, while one like
// #currency=EUR is put behind it. Params are encoded, so "food & wine" stays one value. An address
// on a foreign host ends up as a path below the product's origin.
test.each([
  [{ path: '/s/rome/', params: { tags: 'food & wine' } }, '/s/rome/?tags=food%20%26%20wine', undefined],
  [{ path: '/', hash: '#/favorites/' }, '/favorites/', undefined],
  [{ path: '/favorites/', hash: '#currency=EUR' }, '/favorites/#currency=EUR', undefined],
  [{ path: '/api/v1/account' }, '/start/', undefined],
  [{ path: '/invite/7/', params: { ref: 'http' } }, '/start/', `${origin}/invite/7/?ref=http`],
  [{ hash: `#https://${settings.webHost}/invite/7/` }, '/start/', `https://${settings.webHost}/invite/7/?`],
  [{ hash: '#http://evil.example/invite/' }, '/start/', `${origin}/http://evil.example/invite/?`],
])('the web link %o opens %s in the app and %s outside', async (link, expected, outside) => {
  openInApp(link as UniversalLink);
  // Web links have no pause; advancing by zero just lets the pending promises run.
  await vi.advanceTimersByTimeAsync(0);
  expect([place(), opened()]).toEqual([expected, outside]);
});

// Pages of one booking replace each other: booking/7 and confirmation/7 share the id 7. Booking 8
// is another one, and experience pages have no booking and differ in their pattern, so both are
// pushed.
test.each([
  ['/booking/7/payment/', 'tavendi://booking/7/error/', 'REPLACE'],
  ['/booking/7/payment/', 'tavendi://confirmation/7/', 'REPLACE'],
  ['/booking/7/payment/', 'tavendi://booking/8/error/', 'PUSH'],
  ['/experience/7/', 'tavendi://experience/7/locals/', 'PUSH'],
])('on %s, %s is a step of the history of its own: %s', async (page, link, action) => {
  browserHistory.push(page);
  void openSchemeLink(link);
  await vi.advanceTimersByTimeAsync(200);
  expect(browserHistory.action).toBe(action);
});

test('a token logs in whoever isn’t, and the page opens however that ends', async () => {
  const log = vi.spyOn(console, 'log');
  openInApp({ path: '/favorites/', params: { logintoken: 'secret' } } as unknown as UniversalLink);
  await vi.advanceTimersByTimeAsync(0);
  expect(loginWithToken).toHaveBeenCalledWith('secret');
  expect(place()).toBe('/favorites/?logintoken=secret');
  expect(log.mock.calls.join()).not.toContain('secret');

  // A login that never ends would keep the page from opening. That it opens all the same shows
  // that no login is tried for somebody who is logged in.
  loginWithToken.mockReturnValue(NEVER);
  provide({ loading: false, offline: false, authInfo: { accountId: 'emma', realAccountId: 'emma', token: 't' } });
  void openSchemeLink('tavendi://schedule/?logintoken=another');
  await vi.advanceTimersByTimeAsync(200);
  // The one call is that of the first half of this test.
  expect(loginWithToken).toHaveBeenCalledTimes(1);
  expect(place()).toBe('/schedule/?logintoken=another');
});
