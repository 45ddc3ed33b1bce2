/*
 * Drives both analytics services on fake timers, with a stubbed fetch collecting in `posted` what
 * goes to the tracker and window.dataLayer holding what goes to the tag manager. Reports are
 * queued, so a test flushes them with idle() or by hiding the page before it looks at either. The
 * two services outlive a single test, which is why the hooks put back the page state that they
 * read: the address, the storage and the pre-render flag.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { VostrelMessage } from 'core/records/events';
import { settings } from 'core/settings';
import { Analytics, getPayloadWithStandardCategories } from './analytics';
import { NewAnalytics } from './new-analytics';
import { VostrelClient } from './vostrel-client';

let posted: VostrelMessage[];
const events = () => posted.map(({ event }) => event);
const idle = () => vi.runAllTimers();

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  // The client posts nothing without a tracker address, so this has to be set before the services
  // start.
  Object.assign(settings, { eventTracker: 'https://tracker.example/' });
  posted = [];
  vi.stubGlobal('fetch', (_url: string, { body }: { body: string }) => {
    posted.push(JSON.parse(body) as VostrelMessage);
    // The message is recorded before the request fails, so these tests also pass through the
    // client's handling of a rejected fetch.
    return Promise.reject(new TypeError('Failed to fetch'));
  });
  window.dataLayer = [];
  Analytics.start();
  NewAnalytics.start();
  idle();
  // The first start() makes a client for each service, and its constructor posts 'loaded' at once.
  // Dropping that here leaves a test with its own messages.
  posted = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  // Left at true, this would make shouldPush() drop the reports of the tests that follow.
  window.isPreRender = false;
  window.history.replaceState(null, '', '/');
  localStorage.clear();
  sessionStorage.clear();
});

// In the second row '' is a string, so it passes as a category and is then left out as empty,
// while the label 5 isn't a text and turns into '-', and the value '5' isn't a number and turns
// into 1. In the third, the value 0 is left out. In the last, the record's own label replaces the
// '-', and its empty city stays.
test.each([
  [[], { eventCategory: '-', eventAction: '-', eventLabel: '-', eventValue: 1 }],
  [['', 'Open', 5, '5'], { eventAction: 'Open', eventLabel: '-', eventValue: 1 }],
  [['Page', 'Open', 'x', 0], { eventCategory: 'Page', eventAction: 'Open', eventLabel: 'x' }],
  [
    ['Page', { city: '', eventLabel: 'y' }, null],
    { eventCategory: 'Page', eventAction: '-', eventLabel: 'y', eventValue: 1, city: '' },
  ],
])('%j is reported as %j', (details, payload) => {
  expect(getPayloadWithStandardCategories(...details)).toEqual(payload);
});

test('an event waits until the page is idle, and a pre-render reports none', () => {
  Analytics.track('Page', 'Open');
  expect([posted, window.dataLayer]).toEqual([[], []]);
  idle();
  const event = { event: 'event', payload: { eventCategory: 'Page', eventAction: 'Open', eventLabel: '-', eventValue: 1 } };
  expect([events(), window.dataLayer]).toEqual([[event], [event]]);

  Analytics.track('Page', 'Close');
  // Set after the call and before the flush: the flag counts when a report leaves the queue, not
  // when it enters.
  window.isPreRender = true;
  idle();
  expect([posted.length, window.dataLayer!.length]).toEqual([1, 1]);
});

test('what waits is reported before the page is left', () => {
  Analytics.track('Page', 'Pay');
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  expect([posted.length, window.dataLayer!.length]).toEqual([1, 1]);
  // The idle callback of the same report still runs, but finds the queue emptied, so nothing is
  // sent twice.
  idle();
  expect(posted).toHaveLength(1);
});

test('the tag manager gets whole records, the tracker their ids, and a trip is paid once a day', () => {
  const trip = { id: 'trip', price: 49 };
  Analytics.tripPaid(trip);
  // The first call has already written its cookie, though its reports still wait, so this one does
  // nothing.
  Analytics.tripPaid(trip);
  idle();
  expect(window.dataLayer).toEqual([{ event: 'tripPaid', payload: { trip } }]);
  expect(events()).toEqual([{ event: 'tripPaid', payload: { trip: { id: 'trip' } } }]);
  // The cookie lasts one day; after 25 hours the same trip counts again.
  vi.advanceTimersByTime(25 * 60 * 60 * 1000);
  Analytics.tripPaid(trip);
  idle();
  expect(events()).toHaveLength(2);
});

test('what the page reported before the program was there reaches the tracker, in order', () => {
  const [early, late] = ['early', 'late'].map((event) => ({ event, payload: {} }));
  window.analBuffer = [early!];
  Analytics.registerGlobal();
  window.analBuffer.push(late!);
  idle();
  expect(events()).toEqual([early, late]);
  // Once registered, the buffer hands a new event on without storing it, so it still holds just
  // the early one.
  expect([...window.analBuffer]).toEqual([early]);
});

test("no token, card or fellow traveller's address is reported", () => {
  window.history.replaceState(null, '', '/favorites/?logintoken=secret&sort=price');
  vi.spyOn(document, 'referrer', 'get').mockReturnValue('/join/trip/?tokenId=secret&email=friend%40example.com');
  // Makes this address the one that may be reported; the friend's is replaced wherever it turns
  // up.
  NewAnalytics.setAccount({ id: 'emma', email: 'emma@example.com' });
  NewAnalytics.event({
    type: 'submit',
    subject: 'invite',
    value: { email: 'friend@example.com', cvc: 'secret', token: 'secret' },
  });
  Analytics.track('404', 'https://tavendi.example/reset/secret/', '/?invite=friend%40example.com&token=secret');
  // Each client listens for errors on the window, and posts the message without waiting for an
  // idle page.
  window.dispatchEvent(new ErrorEvent('error', { error: new Error('No answer from /?token=secret') }));
  idle();
  const reported = JSON.stringify([posted, window.dataLayer]);
  expect(reported).not.toMatch(/secret|friend/);
  expect(reported).toContain('/favorites/?sort=price');
  expect(reported).toContain('emma@example.com');
});

test('a newer event carries its place, and the words of the older ones', () => {
  window.history.replaceState(null, '', '/de/s/italy/rome/');
  NewAnalytics.setExperience({ id: 'walk' });
  NewAnalytics.event({ type: 'click', subject: 'see all', id: 'reviews' });
  // The experience was copied into the payload when event() was called, so taking it away before
  // the flush changes nothing.
  NewAnalytics.resetExperience();
  idle();
  expect(events()).toEqual([
    {
      event: 'event',
      payload: expect.objectContaining({
        eventCategory: 'search page',
        eventAction: 'click see all reviews',
        experience: { id: 'walk' },
        page: expect.objectContaining({ url: '/de/s/italy/rome/', version: settings.version }),
      }),
    },
  ]);
});

test('a browser keeps its visitor id, and two clients add to the same variables', () => {
  const [one, other] = [new VostrelClient(''), new VostrelClient('')];
  const { userId } = one.vostrelExtraParams();
  // Three pieces of at most 12 characters each make at most 36.
  expect(userId).toMatch(/^[0-9a-z]{1,36}$/);
  expect(other.vostrelExtraParams().userId).toBe(userId);

  // Both clients were made before either wrote, so each must merge with what is stored by now, or
  // the second would wipe out the consent.
  one.addToPersisted({ cookieConsentGiven: true });
  other.addToPersisted({ account: { id: 'emma' } });
  expect(new VostrelClient('').vostrelExtraParams().persisted).toEqual({ cookieConsentGiven: true, account: { id: 'emma' } });

  // The visitor id has a key of its own and is read first, so unreadable variables cost the client
  // just those.
  localStorage.setItem('vostrel', 'no JSON');
  expect(new VostrelClient('').vostrelExtraParams()).toMatchObject({ userId, session: {}, persisted: {} });
});
