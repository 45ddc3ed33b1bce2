/*
 * Checks the greeting by hour, the moon by date and the photo by country, mostly at the edges
 * where the answer changes.
 */
import { expect, it } from 'vitest';
import { getGreeting, getMoonPhaseEmoji } from './greeting';
import { getGreetingPhoto } from './greeting-photo';

// The times carry no offset, so they are read as local time and the hours hold in any time zone.
// On 1 January 2025 the moon is 0.068 into its cycle; times 8 that is 0.55, which rounds to index
// 1, 🌒.
it.each([
  ['04:59', 'Hi there, Night owl! 🦉🌒'],
  ['05:00', 'Good morning, Noor'],
  ['11:59', 'Good morning, Noor'],
  ['12:00', 'Good afternoon, Noor'],
  ['18:00', 'Good evening, Noor'],
  ['00:00', 'Hi there, Night owl! 🦉🌒'],
])('greets at %s', (time, greeting) => {
  expect(getGreeting(new Date(`2025-01-01T${time}`), 'Noor').join(' ')).toBe(greeting);
});

it.each([
  [2000, 1, 6, '🦉🌑'],
  [2000, 1, 21, '🦉🌕🐺'],
  [2024, 1, 11, '🦉🌑'],
  [2024, 1, 25, '🦉🌕🐺'],
  [2024, 3, 10, '🦉🌑'],
  [2024, 3, 25, '🦉🌕🐺'],
])('knows the moon of %i-%i-%i', (year, month, day, moon) => {
  expect(getMoonPhaseEmoji(year, month, day)).toBe(moon);
});

// Codes without a continent in the list, a missing code and lower case all fall back to Europe, as
// the lookup is exact.
it.each([
  ['TR', 'europe'],
  ['UM', 'oceania'],
  ['AN', 'north-america'],
  ['EG', 'africa'],
  ['BR', 'south-america'],
  ['AQ', 'europe'],
  ['us', 'europe'],
  [undefined, 'europe'],
])('greets %s with %s', (country, continent) => {
  expect(getGreetingPhoto(true, country)).toContain(`${continent}`);
});
