/*
 * Checks the text and the end of a duration side by side, counted from 10:00 on 1 June 2024, with
 * missing parts taken as zero.
 */
import { lightFormat } from 'date-fns';
import { beforeAll, expect, test } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { durationText, endOf } from './offer-duration';

// Labels come from the translator, so the expected words hold only once its language is set.
beforeAll(() => Translator.setLanguageCode('en'));

test.each([
  [{ days: 0, hours: 3, minutes: 0 }, '3 hours', '1 13:00'],
  [{ days: 2, hours: 0, minutes: 30 }, '2 days, 0.5 hours', '3 10:30'],
  [{ days: 1, hours: 2, minutes: 30 }, '1 days, 2.5 hours', '2 12:30'],
  [{ days: null, hours: null, minutes: null }, '', '1 10:00'],
])('%j is "%s" and ends on %s', (duration, text, end) => {
  expect(durationText(duration)).toBe(text);
  expect(lightFormat(endOf(new Date(2024, 5, 1, 10), duration), 'd HH:mm')).toBe(end);
});
