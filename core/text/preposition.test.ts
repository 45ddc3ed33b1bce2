/*
 * Puts a text and a name together in each language and compares the whole phrase. The rows cover
 * names that gain an article, change their ending, melt into the preposition or have no wording at
 * all and stay as they are.
 */
import { expect, test } from 'vitest';
import { withPreposition } from './preposition';

test.each([
  ['en', 'Things to do in ', 'Philippines', 'Things to do in the Philippines'],
  ['en', 'Explore ', 'United Kingdom', 'Explore the United Kingdom'],
  ['de', 'Erlebnisse in ', 'Rom', 'Erlebnisse in Rom'],
  ['de', 'Erlebnisse in ', 'Niederlande', 'Erlebnisse in den Niederlanden'],
  ['de', 'Erlebnisse in ', 'Bali', 'Erlebnisse auf Bali'],
  ['es', 'Planes en ', 'Países Bajos', 'Planes en los Países Bajos'],
  ['es', 'Lo mejor de ', 'Reino Unido', 'Lo mejor del Reino Unido'],
  ['fr', 'Que faire à ', 'Le Cap', 'Que faire au Cap'],
  ['fr', 'Que faire à ', 'Lisbonne', 'Que faire à Lisbonne'],
  ['fr', 'Que faire à ', 'Italie', 'Que faire en Italie'],
  ['fr', 'Le meilleur de ', 'Amsterdam', 'Le meilleur d’Amsterdam'],
  ['it', 'Cosa fare a ', 'Paesi Bassi', 'Cosa fare nei Paesi Bassi'],
  ['it', 'Cosa fare a ', 'Atene', 'Cosa fare ad Atene'],
  ['nl', 'Te doen in ', 'Bali', 'Te doen op Bali'],
  ['nl', 'Ontdek ', 'Verenigde Staten', 'Ontdek de Verenigde Staten'],
  ['it', '', 'Italia', 'Italia'],
])('%s: %s%s', (language, before, name, text) => {
  // In the last row nothing stands before the name, so no wording is tried and "Italia" comes back
  // alone.
  expect(withPreposition(before, name, language)).toBe(text);
});
