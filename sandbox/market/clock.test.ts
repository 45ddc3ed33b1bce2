import { expect, it } from 'vitest';
import { offsetOf } from './clock';

it.each([
  ['Europe/Rome', '2026-07-01T09:00:59.999Z', '+02:00'],
  ['Europe/Lisbon', '2026-01-31T23:59:31Z', '+00:00'],
  ['America/Mexico_City', '2026-01-01T03:10:45Z', '-06:00'],
  ['Asia/Kolkata', '2026-01-01T20:00:30Z', '+05:30'],
])('knows the offset of %s at any second', (timeZone, at, offset) => {
  expect(offsetOf(timeZone, Date.parse(at))).toBe(offset);
});
