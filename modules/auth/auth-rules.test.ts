/*
 * Checks the rules behind the log-in and sign-up forms: tables of input and expected output for
 * addresses, phone numbers, languages and ways back, and one small list of countries for the
 * calling codes. `validateEmail` answers null for an address it accepts, so its table compares
 * with null. No session or backend takes part.
 */
import { expect, it } from 'vitest';
import { browserCountry } from 'modules/places/browser-country';
import { callingCodes, phoneOf } from './calling-codes';
import { returnTarget } from './return-target';
import { validateEmail } from './signup-validation';

it.each([
  ['emma@example.com', true],
  ['emma@example.c', false],
  ['emma@[127.0.0.1]', true],
  ['"emma lindqvist"@example.com', true],
  ['émilie@example.com', true],
  ['emma@exämple.com', false],
  ['emma..l@example.com', false],
  ['.emma@example.com', false],
  ['emma@example.com ', false],
])('takes %s as an address: %s', (email, isValid) => {
  expect(validateEmail(email) === null).toBe(isValid);
});

it('lists calling codes by their number, and each country once', () => {
  const country = (name: string, callingCode: string) => ({ name, callingCode, countryCode: '' });
  // Sweden stands here under 46 and 7. Sorting by number comes before dropping repeated names, so
  // 7 is met first and 46 goes. Nowhere has no code and is left out.
  const countries = [country('Sweden', '46'), country('Canada', '1'), country('Sweden', '7'), country('United States', '1')];
  const names = (first?: string) => callingCodes([...countries, country('Nowhere', '')], first).map(({ choice }) => choice);
  expect(names()).toEqual(['1_Canada', '1_United States', '7_Sweden']);
  expect(names('1_United States')).toEqual(['1_United States', '1_Canada', '7_Sweden']);
});

// Without a code or a number the input comes back as it is. A number that brings its own country,
// as 0044 does, wins over the chosen code 1.
it.each([
  ['46_Sweden', '701', '+46701'],
  ['', '701', '701'],
  ['46_Sweden', '', ''],
  ['39_Italy', '06 1234 5678', '+390612345678'],
  ['1_United States', '0044 (0)20 7946 0958', '+442079460958'],
  ['7_Kazakhstan', '8 701 345-67-89', '+77013456789'],
  ['44_United Kingdom', '020 7946 0958 ext. 5', '+44 20 7946 0958 x5'],
])('makes of the code %s and the number "%s" one that can be called from anywhere', async (choice, number, phone) => {
  expect(await phoneOf(choice, number)).toBe(phone);
});

it.each([
  ['de', 'DE'],
  ['en-CA', 'CA'],
  ['en-US@posix', 'US'],
  ['sv', 'US'],
])('takes who reads %s for somebody from %s', (language, expected) => {
  // All three share one calling code, so only `countryCode` can decide. No country is SE or SV, so
  // `sv` ends at US.
  const countries = ['CA', 'DE', 'US'].map((code) => ({ name: code, countryCode: code, callingCode: '1' }));
  expect(browserCountry(countries, language)?.countryCode).toBe(expected);
});

// A way back from the state comes out as `path`, one from the query as `address`.
it.each([
  ['', { returnPath: '/experience/1/', returnQuery: '?adults=2' }, { path: '/experience/1/?adults=2' }],
  ['', { returnPath: '/de/signup/' }, {}],
  ['', { returnPath: 'https://elsewhere.example/' }, {}],
  ['?prev=%2Ffavorites%2F%3Fq%3D100%25', null, { address: '/favorites/?q=100%' }],
  ['?prev=%252Ffavorites%252F', null, { address: '/favorites/' }],
  ['?prev=javascript:alert(1)', null, {}],
  ['?prev=//elsewhere.example/', { returnPath: '/favorites/' }, { path: '/favorites/' }],
])('leads from %s and %o to %o', (search, state, target) => {
  expect(returnTarget({ search, state })).toEqual(target);
});
