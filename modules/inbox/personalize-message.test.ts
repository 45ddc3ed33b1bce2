/*
 * Checks how the query becomes a destination and a last line of the message.
 */
import { expect, test } from 'vitest';
import { personalizeDestination, personalizeMessageText } from './personalize-message';

// The city goes before the country. The word "undefined" counts as no value, and without any place
// the text stays as it was.
test.each([
  ['?country=italy&city=rome', 'Rome', 'Hi\nCity: Rome'],
  ['?country=united-states&city=new%20york', 'New York', 'Hi\nCity: New York'],
  ['?country=italy&city=undefined', 'Italy', 'Hi\nCountry: Italy'],
  ['?country=undefined&city=undefined', 'No destination', 'Hi'],
  ['', 'No destination', 'Hi'],
])('with %s the travel expert hears of %s', (query, destination, message) => {
  expect([personalizeDestination(query), personalizeMessageText('Hi', query)]).toEqual([destination, message]);
});
