/*
 * Gathers checks on what the inbox lists show: the last words of a contact, the start of a booking
 * and the picture of a place.
 */
import { expect, test } from 'vitest';
import type { Booking } from 'core/records/booking';
import type { InboxMessage } from 'core/records/message';
import english from 'resources/en.i18n.json';
import { StaticMapBuilder } from 'platform/static-map';
import { getBookingStart } from './booking-start';
import { lastMessagePreview } from './last-message-preview';

const giulia = { id: 'giulia', firstName: 'Giulia' };
const t = (key: keyof typeof english, values: Record<string, string> = {}) =>
  english[key].replace(/\{(\w+)\}/g, (_, name: string) => values[name]!);

// Each row holds the expected line, the message and perhaps a draft. Messages are partial, with
// just the fields that decide the case.
test.each<[string, Partial<InboxMessage> | undefined, string?]>([
  ['Draft: Dear', { body: 'Hello' }, 'Dear'],
  ['Draft: Dear', undefined, 'Dear'],
  ['', undefined],
  ['Hello', { body: 'Hello', title: 'News' }],
  ['News', { body: '', title: 'News', change: 'CHANGEDATETIMEREQUEST' }],
  ['Request to reschedule', { change: 'CHANGEDATETIMEREQUEST' }],
  ['Giulia shared profile', { type: 'SharedProfile', from: 'giulia' }],
  ['You shared location', { type: 'SharedLocation', from: 'emma' }],
  ['Personalized offer requested', { type: 'NewCustomTripRequestClean' }],
  ['', { type: 'ListedTripNotification' }],
])('a contact’s last words are “%s”', (words, message, draft) => {
  expect(lastMessagePreview(t, message as InboxMessage | undefined, giulia, draft)).toBe(words);
});

// The call at 10:00 with an offset of +09:00 is a fixed moment, 01:00 in UTC. Without a video link
// the offset is left aside: the hour reads 10 in whatever zone the test runs, which is why
// getHours is compared and not the ISO text.
test('a video call begins on the clocks of whoever looks, a tour on those of its place', () => {
  const booking = { trip_date: '2027-03-07T10:00', zoneOffset: '+09:00' };
  const call = { ...booking, trip_details: { onlineVideoLink: 'https://…' } } as Booking;
  expect(getBookingStart(call).toISOString()).toBe('2027-03-07T01:00:00.000Z');
  expect(getBookingStart({ ...booking, trip_details: {} } as Booking).getHours()).toBe(10);
});

// Latitude goes in first but comes out second, for the marker and the centre alike. The width of
// 1368 is cut to 1280, while the height of 770 stays as it is and is not scaled along.
test('the picture of a place names the longitude first and is never larger than the service draws', () => {
  const url = new StaticMapBuilder('marker').createStaticMap({ lat: 52.37, lon: 4.89, zoom: 16, width: 1368, height: 770 });
  expect(new URL(url).pathname).toBe('/v4/sandbox/pin-s+E71575(4.89,52.37)/4.89,52.37,16/1280x770.png');
});
