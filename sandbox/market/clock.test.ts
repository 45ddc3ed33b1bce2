/*
 * Pins down offsets at odd seconds and the turning of local starts into instants around a clock
 * change.
 */
import { expect, it } from 'vitest';
import { instantOf, offsetOf } from './clock';

it.each([
  ['Europe/Rome', '2026-07-01T09:00:59.999Z', '+02:00'],
  ['Europe/Lisbon', '2026-01-31T23:59:31Z', '+00:00'],
  ['America/Mexico_City', '2026-01-01T03:10:45Z', '-06:00'],
  ['Asia/Kolkata', '2026-01-01T20:00:30Z', '+05:30'],
])('knows the offset of %s at any second', (timeZone, at, offset) => {
  expect(offsetOf(timeZone, Date.parse(at))).toBe(offset);
});

// In the second row 09:00 read as UTC still falls before the change, so the first guess uses
// -08:00; only the second look finds -07:00 and 16:00Z.
it.each([
  ['America/Los_Angeles', '2027-03-14T01:30', '2027-03-14T09:30:00.000Z'],
  ['America/Los_Angeles', '2027-03-14T09:00', '2027-03-14T16:00:00.000Z'],
  ['Pacific/Auckland', '2027-04-03T20:00', '2027-04-03T07:00:00.000Z'],
])('knows when the clocks of %s show %s, on the day of their change, too', (timeZone, start, instant) => {
  expect(new Date(instantOf(timeZone, start)).toISOString()).toBe(instant);
});
