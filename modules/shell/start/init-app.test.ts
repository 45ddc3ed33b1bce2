/*
 * Runs initApp against the test window's document, cookies and address, and checks what reaches
 * analytics, the error tracker, the consent cookie and the experiment's variant. Cookies, storage,
 * settings and stubbed globals are shared by the cases, so a clean-up follows each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import { writeCookie } from 'core/browser/cookies';
import { OVERVIEW_LANDING_TEST } from 'core/experiments/ab-tests';
import { getAssignedVariant } from 'core/experiments/assignments';
import { Logger } from 'core/http/logger';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import { errorTracker } from 'platform/error-tracker';
import { initApp } from './init-app';

const COOKIES = ['td-consent-saved', 'td-consent-advertisement', 'td-consent-social'];

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  window.dataLayer = [];
});
afterEach(() => {
  for (const name of COOKIES) writeCookie(name, '', { expires: -1 });
  localStorage.clear();
  Object.assign(settings, { errorTracker: '' });
  vi.unstubAllGlobals();
});

// The last three columns are the arguments that each setter got. Without consent startAnalytics
// returns after the first call, so the other two stay [], which is not the same as [false]. Once
// consent is saved, a missing cookie for advertisement or social counts as allowed.
test.each([
  ['nothing', {}, [false], [], []],
  ['everything', { 'td-consent-saved': true }, [true], [true], [true]],
  ['no social cookies', { 'td-consent-saved': true, 'td-consent-social': false }, [true], [true], [false]],
])('a visitor who allowed %s', (_name, cookies, saved, advertisement, social) => {
  const told = [
    vi.spyOn(Analytics, 'setCookieConsent'),
    vi.spyOn(Analytics, 'setAdvertisementConsent'),
    vi.spyOn(Analytics, 'setSocialConsent'),
  ];
  for (const [name, value] of Object.entries(cookies)) writeCookie(name, value);
  initApp();
  expect(told.map(({ mock }) => mock.calls.flat())).toEqual([saved, advertisement, social]);
});

test("errors are posted to the address in the settings, with nobody's secrets", () => {
  const posted = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', posted);
  vi.spyOn(console, 'error').mockReturnValue();
  initApp();
  // On localhost initApp installs the tracker switched off, so it is installed again, enabled.
  errorTracker.install({ token: 't', application: 'Tavendi', version: '1', enabled: true });
  Logger.error('Lost');
  expect(posted).not.toHaveBeenCalled();
  // Set after the installation on purpose: the address has to be looked up when something is
  // logged.
  Object.assign(settings, { errorTracker: 'https://errors.example/' });
  Logger.error('Lost', { city: 'rome', password: 'local-only' });
  const message = 'Lost [[{"city":"rome"}]]';
  // Without its outer braces the JSON is a piece that can be found inside a larger body, with the
  // inner quotes escaped as they are there.
  expect(posted).toHaveBeenCalledExactlyOnceWith(
    'https://errors.example/',
    expect.objectContaining({ body: expect.stringContaining(JSON.stringify({ message }).slice(1, -1)) }),
  );
});

test('in the app, the consent is given and kept', () => {
  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(true);
  initApp();
  expect(document.cookie).toContain('td-consent-saved=true');
});

// Here -1 means that nothing was assigned: another number in ab, or a page outside the campaign's,
// leaves the variant open.
test.each([
  ['/s/italy/rome/?ab=40', 0],
  ['/overview/italy/rome/?ab=40', 1],
  ['/s/italy/rome/?ab=41', -1],
  ['/favorites/?ab=40', -1],
])('%s gives variant %i', (address, variant) => {
  window.history.replaceState(null, '', address);
  initApp();
  expect(getAssignedVariant(OVERVIEW_LANDING_TEST.id)).toBe(variant);
});
