/*
 * Pins how `dateText` words one Saturday, 2 January 2027, in several forms and languages, once
 * from a bare date and once from a date with a time.
 */
import { de, enUS, es, fr, type Locale } from 'date-fns/locale';
import { expect, test } from 'vitest';
import { dateText, type DateForm } from './date-text';
import type { Language } from './languages';

test.each<[DateForm, Language, Locale, string]>([
  ['short', 'en', enUS, '2 Jan'],
  ['weekday', 'en', enUS, 'Saturday, 2 January'],
  ['day', 'de', de, '2. Januar'],
  ['in full', 'en', enUS, 'Saturday January 2nd, 2027'],
  ['weekday', 'de', de, 'Samstag, 2. Januar'],
  ['in full', 'de', de, 'Samstag, 2. Januar 2027'],
  ['in full', 'es', es, 'sábado, 2 de enero de 2027'],
  ['day with year', 'es', es, '2 de enero de 2027'],
  ['month', 'es', es, 'enero de 2027'],
  ['short with year', 'es', es, '2 ene 2027'],
  ['day', 'fr', fr, '2 janvier'],
])('writes a day as "%s" in %s', (form, language, locale, text) => {
  expect(dateText('2027-01-02', form, language, locale)).toBe(text);
  // Neither text carries an offset, so both are read as local time, and 23:30 stays on 2 January
  // in any time zone.
  expect(dateText('2027-01-02T23:30', form, language, locale)).toBe(text);
});
