/*
 * Runs typed texts, slips included, through a search over five cities and two named places, and
 * compares what is found, in order.
 */
import { beforeEach, expect, test } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { createLocationSearch } from './location-search';

const cities = [
  ['rome', 'italy'],
  ['florence', 'italy'],
  ['verona', 'italy'],
  ['kuala lumpur', 'malaysia'],
  ['krakow', 'poland'],
].map(([city, country]) => ({ city, country }));

// With German set, "Florenz" finds the city that is stored as "florence".
beforeEach(() => Translator.singleton.setTranslations('de', { 'Common.Cities.Florence': 'Florenz' }));

// "veroan" has two of six letters swapped, a share of 0.33: too far for the first pass at 0.3, but
// within 0.34 for the second. "vor" is too short to get a second pass.
test.each([
  ['rom', ['rome']],
  ['florense', ['florence']],
  ['veroan', ['verona']],
  ['Florenz', ['florence']],
  ['lumpur', ['kuala lumpur']],
  ['Rome, Italy', ['rome']],
  ['kraków', ['krakow']],
  ['ital', ['rome', 'florence', 'verona']],
  ['colosuem', ['Colosseum']],
  ['xyz', []],
  ['vor', []],
  [' ', []],
])('"%s" finds %s', (text, names) => {
  const search = createLocationSearch(cities, ['Colosseum', 'Tuscany']);
  expect(search(text).map(({ city, place }) => city ?? place)).toEqual(names);
});
