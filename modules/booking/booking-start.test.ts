/*
 * Checks that either mark of a video call, the flag or the link, brings in the offset: 10:00 at
 * +09:00 is 01:00 UTC.
 */
import { expect, test } from 'vitest';
import type { Booking } from 'core/records/booking';
import { getBookingStart } from './booking-start';

test('a video call begins on the clocks of whoever looks, a tour on those of its place', () => {
  const booking = { trip_date: '2027-03-07T10:00', zoneOffset: '+09:00' };
  for (const trip_details of [{ attributes: { isOnline: true } }, { onlineVideoLink: 'https://…' }]) {
    expect(getBookingStart({ ...booking, trip_details } as Booking).toISOString()).toBe('2027-03-07T01:00:00.000Z');
  }
  // Without an offset the text is read as local time, so this holds in any zone.
  expect(getBookingStart({ ...booking, trip_details: {} } as Booking).getHours()).toBe(10);
});
