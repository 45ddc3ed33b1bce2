/*
 * Takes phone numbers apart and puts them together again, with countries whose calling codes
 * overlap.
 */
import { expect, test } from 'vitest';
import type { Country } from 'core/records/country';
import { joinPhone, splitPhone } from './phone-number';

const country = (name: string, callingCode: string): Country => ({ name, callingCode, countryCode: name.slice(0, 2) });
/**
 * Atlantis has no code. If it counted, a bare "+" would fit each international number.
 */
const COUNTRIES = [country('United States', '1'), country('Canada', '1'), country('Barbados', '1246'), country('Atlantis', '')];

// +12465550100 begins with 1 and with 1246. With the United States as own country, "+1" is cut
// off; for Sweden, Barbados comes first by name and "+1246" goes.
test.each([
  [
    'the own country goes before others with a shorter way to fit',
    '+12465550100',
    'United States',
    'United States',
    '2465550100',
  ],
  ['without one, the first by name', '+12465550100', 'Sweden', 'Barbados', '5550100'],
  ['a number of no known country stays whole', '0611', 'Canada', undefined, '0611'],
])('a phone number is taken apart: %s', (_case, phone, own, name, number) => {
  const parts = splitPhone(phone, COUNTRIES, own);
  expect([parts.country?.name, parts.number]).toEqual([name, number]);
});

// A lone "-" has no digit and counts as missing, just like an absent country.
test('it is put together without separators, and only when it is complete', () => {
  expect(joinPhone({ country: COUNTRIES[0], number: '(246) 555-0100' })).toBe('+12465550100');
  expect(joinPhone({ country: COUNTRIES[0], number: '-' })).toBe('');
  expect(joinPhone({ number: '0611' })).toBe('');
});
