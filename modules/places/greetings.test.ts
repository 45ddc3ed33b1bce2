/*
 * Checks greetings for names and slugs, with "Hello" for unlisted or missing countries and for
 * `constructor`, which objects inherit.
 */
import { expect, it } from 'vitest';
import { getHelloGreet } from './greetings';

it.each([
  ['Italy', 'Ciao'],
  ['czech republic', 'Ahoj'],
  ['The Netherlands', 'Hallo'],
  ['the-netherlands', 'Hallo'],
  ['Hong Kong', 'Neih hou'],
  ['Belgium', 'Hello'],
  ['constructor', 'Hello'],
  [undefined, 'Hello'],
])('%s: %s', (country, greeting) => expect(getHelloGreet(country)).toBe(greeting));
