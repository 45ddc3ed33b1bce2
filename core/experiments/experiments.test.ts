/*
 * Checks how a device draws, keeps and reports variants, how a cookie test trades them with the
 * backend, and how flags read the storage. Storage is emptied after each test, but the answers of
 * getVariant stay in the module's memory, so a second test that asks it for the slider would get
 * the old variant.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { LOCALS_SLIDER_TEST, OVERVIEW_LANDING_TEST, SERVER_COOKIE_TEST } from './ab-tests';
import { getAbTestsString, getAssignedVariant } from './assignments';
import { getVariant, setVariant, withCookieAbTest } from './experiments';
import { FeatureFlags } from './feature-flags';

const { id: server } = SERVER_COOKIE_TEST;
const { id: landing } = OVERVIEW_LANDING_TEST;
const { id: slider } = LOCALS_SLIDER_TEST;
const reports = () => vi.mocked(Analytics.track).mock.calls;

beforeEach(() => {
  vi.spyOn(Analytics, 'track').mockReturnValue();
  // Makes the draws predictable: three variants give floor(1.8) = 1, two give floor(1.2) = 1.
  vi.spyOn(Math, 'random').mockReturnValue(0.6);
});
afterEach(() => localStorage.clear());

test('a device draws its variant once and reports it once', () => {
  localStorage.setItem('ab-experiments', 'no JSON');
  expect(getAssignedVariant(slider)).toBe(-1);
  expect([getVariant(slider, 3), getVariant(slider, 3)]).toEqual([1, 1]);
  const abtest = `t${slider}v1`;
  // One draw makes two calls of track; the second getVariant is answered from memory and adds
  // none.
  expect(reports()).toEqual([['AB Tests', 'Experiments', abtest], [{ abtest }]]);
});

test('a variant chosen by hand takes the place of the old one, at the end', () => {
  setVariant(slider, 1);
  setVariant(landing, 0);
  setVariant(slider, 0);
  expect(getAbTestsString()).toBe(`t${landing}v0;t${slider}v0`);
  expect(setVariant(99, 1)).toBeNull();
});

test('a request tells the backend its variant, and takes over the one that the backend chose', async () => {
  const seen: unknown[] = [];
  const request = (argument?: string, _headers?: null, hook?: (response: Response) => Response) => {
    seen.push(argument, readCookie(SERVER_COOKIE_TEST.cookieName!));
    // Plays the backend: 'control' is value 0, so the hook, which runs after this, stores 0 over
    // the drawn 1.
    writeCookie(SERVER_COOKIE_TEST.cookieName!, 'control');
    return Promise.resolve(hook!(new Response('answer')).text());
  };
  expect(await withCookieAbTest(request, server, 2)('question')).toBe('answer');
  expect(seen).toEqual(['question', 'popular']);
  expect(getAssignedVariant(server)).toBe(0);
  expect(reports()).toHaveLength(2);
  // The error comes while wrapping, before any request exists, hence the arrow function.
  expect(() => withCookieAbTest(request, landing, 2)).toThrow(`Please specify cookieName for test ${landing}.`);
});

test('a flag is set by "true" alone', () => {
  const { UPSELL } = FeatureFlags.flags;
  localStorage.setItem('upsell', 'TRUE');
  expect(FeatureFlags.isSet(UPSELL)).toBe(false);
  FeatureFlags.toggleFlag(UPSELL);
  expect(FeatureFlags.isSet(UPSELL)).toBe(true);
  FeatureFlags.toggleFlag(UPSELL);
  expect(localStorage.getItem('upsell')).toBeNull();
});
