/*
 * Checks plain texts, counted forms, elements within texts and a quick change of language. The
 * tests write to one shared translator, so each starts from a fresh English table.
 */
import { render } from '@testing-library/react';
import { format } from 'date-fns';
import { beforeEach, expect, test, vi } from 'vitest';
import { Translator } from './translator';

const { singleton } = Translator;

beforeEach(() => {
  // A missing key is logged as an error outside production, and some cases ask for one on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  singleton.setTranslations('en', { greeting: 'Hi {name}, {Name}!', link: 'Read {link} first', blank: ' ' });
});

// A value given as undefined empties its placeholder, while one not given leaves it standing.
// Placeholders ignore case, and a blank text counts as found, so its fallback stays unused.
test.each([
  ['greeting', { name: 'Emma' }, '', 'Hi Emma, Emma!'],
  ['greeting', { name: undefined }, '', 'Hi , !'],
  ['greeting', {}, '', 'Hi {name}, {Name}!'],
  ['missing', { city: 'Rome' }, 'Tours in {city}', 'Tours in Rome'],
  ['missing', {}, '', ''],
  ['blank', {}, 'unused', ' '],
])('%s with %o is a text', (key, params, fallback, text) => {
  expect(Translator.translateText(key, params, fallback)).toBe(text);
});

test.each([
  ['en', 1, '1 host in Rome'],
  ['en', '1', '1 host in Rome'],
  ['en', 0, '0 hosts in Rome'],
  ['fr', 0, '0 host in Rome'],
  ['fr', '', ' hosts in Rome'],
] as const)('%s counts %o as its language does', (lang, n, text) => {
  singleton.setTranslations(lang, { hosts: '{n} hosts in {city}', hosts_one: '{n} host in {city}' });
  expect(Translator.translateText('hosts', { city: 'Rome', n })).toBe(text);
});

test('elements stand where their placeholders were', () => {
  const { container } = render(Translator.translate('link', { link: <a href="/terms/">the terms</a> }));
  expect(container.innerHTML).toBe('<span data-translatekey="link">Read <a href="/terms/">the terms</a> first</span>');
});

test('of two languages chosen in haste, the last one holds', async () => {
  // By the time its imports arrive the language is already 'nl', so this call drops its German
  // table.
  const first = Translator.setLanguageCode('de-AT');
  const last = Translator.setLanguageCode('nl');
  await Promise.all([last, first]);
  expect(singleton.lang).toBe('nl');
  expect(singleton.translations['Forms.Buttons.signUp']).toBe('Aanmelden');
  expect(localStorage.getItem('langCode')).toBe('nl');
  // 4 January 2027 is a Monday, which the library's own Dutch locale would shorten to "maa".
  expect(format('2027-01-04T12:00', 'EE', { locale: Translator.getDateLocale()! })).toBe('ma');
});
