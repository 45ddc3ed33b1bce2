/*
 * Tests three parts of sharing: naming the app that a link went to, choosing between the phone's
 * share sheet and the browser's, and building the addresses for Twitter and mail. The phone and
 * `navigator.share` are put in place by hand and removed after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import { openMailComposer, shareOnTwitter } from 'platform/sharing';
import { getSharedTo, shareLink } from './share-link';

afterEach(() => {
  delete window.phone;
  // Works only because the test defines the property as `configurable`.
  Reflect.deleteProperty(navigator, 'share');
});

// Identifiers are known by a part of them, whatever stands around it. The one for Messenger also
// contains "facebook" and must still come out as Messenger, and a missing one counts as unknown.
it.each([
  [undefined, 'Unknown app'],
  [null, 'Unknown app'],
  ['com.whatsapp', 'WhatsApp'],
  ['com.facebook.Messenger.ShareExtension', 'Facebook Messenger'],
  ['com.example.CLIP', 'Clipboard'],
  ['mms.slack', 'Slack'],
  ['com.apple.UIKit.activity.AirDrop', 'AirDrop'],
  ['com.example.notes', 'Unknown app'],
])('knows %s as %s', (identifier, app) => expect(getSharedTo(identifier)).toBe(app));

it('prefers the phone’s share sheet to the browser’s, and reports where the link went', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const track = vi.spyOn(Analytics, 'track').mockReturnValue();
  const share = vi.fn<typeof navigator.share>(async () => {});
  Object.defineProperty(navigator, 'share', { value: share, configurable: true });
  const link = { message: 'Look', subject: 'A tour', url: 'https://example.com/', chooserTitle: 'Share' };

  shareLink({ ...link, analyticsCategory: 'Page' });
  // `chooserTitle` becomes the title; `subject` isn't handed to the browser.
  expect(share).toHaveBeenCalledWith({ title: 'Share', text: 'Look', url: 'https://example.com/' });

  // Reports an app although `completed` is false; the test expects that to be tracked all the
  // same.
  const sheet: Phone['share'] = (_shared, success) => success({ completed: false, app: 'Twitter' });
  // Set only now, so that the first call had just the browser's way and this one can choose
  // between both.
  window.phone = { share: sheet } as Phone;
  shareLink({ ...link, analyticsCategory: 'Page' });
  // The report arrives later, hence the wait. A single entry also means that sharing through the
  // browser tracked nothing.
  await vi.waitFor(() => expect(track.mock.calls).toEqual([['Page', 'Share', 'Twitter', undefined]]));
  expect(share).toHaveBeenCalledTimes(1);
});

it('passes any text on, and closes the window that a mail program left empty', () => {
  vi.useFakeTimers();
  // Every opened window is this one object. Its address stays blank until the test changes it, as
  // if a mail program outside the browser had taken over.
  const mailer = { location: { href: 'about:blank' }, close: vi.fn<() => void>() };
  const open = vi.spyOn(window, 'open').mockReturnValue(mailer as unknown as Window);
  // Full of signs that mean something in an address and would cut the text short or change it if
  // they weren't encoded.
  const text = 'Bread & wine? 50% #1=';
  shareOnTwitter(text);
  openMailComposer(text, text);
  const [tweet, mail] = open.mock.calls.map(([address]) => new URL(address!).searchParams);
  expect([tweet!.get('text'), mail!.get('subject'), mail!.get('body')]).toEqual([text, text, text]);

  vi.advanceTimersByTime(500);
  // Two windows were opened but one closed: the one for Twitter is left alone.
  expect(mailer.close).toHaveBeenCalledTimes(1);
  // Now the mail opens as a web page in the window, which must therefore stay: the count remains
  // at 1.
  mailer.location.href = 'https://mail.example.com/';
  openMailComposer(text, text);
  vi.advanceTimersByTime(500);
  expect(mailer.close).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});
