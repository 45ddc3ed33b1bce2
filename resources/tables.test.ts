/*
 * Compares each language table beside this file with the English one, which sets the keys, their
 * order and the placeholders.
 */
import { expect, test } from 'vitest';
import english from './en.i18n.json';

const tables = import.meta.glob<Record<string, string>>('./*.i18n.json', { eager: true, import: 'default' });
const keys = Object.keys(english) as (keyof typeof english)[];

/** What is filled in later: {name} by the program, %(name)s and {{name}} by the backend. */
const placeholders = (text = '') => [...new Set(text.toLowerCase().match(/%\(\w+\)s|\{\{.*?\}\}|\{.*?\}/g))].toSorted().join(' ');

test.each(Object.entries(tables))('%s has every text, with the values that it needs', (_, table) => {
  // The order counts too: a key in another place fails.
  expect(Object.keys(table)).toEqual(keys);
  expect(keys.filter((key) => table[key] === '')).toEqual([]);
  // Placeholders are compared without regard to case, order or repetition, so a translation may
  // move or repeat them.
  expect(keys.filter((key) => placeholders(table[key]) !== placeholders(english[key]))).toEqual([]);
});

test('French signs never stand alone on a line', () => {
  const french = tables['./fr.i18n.json']!;
  // Finds a plain space before a closing sign or after «, where a line could break.
  expect(keys.filter((key) => / [:;?!%€»]|« /.test(french[key]!))).toEqual([]);
});
