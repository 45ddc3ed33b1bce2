/*
 * Pins the wording of durations against the real English table.
 */
import { expect, test } from 'vitest';
import english from 'resources/en.i18n.json';
import { formatDuration } from './duration-text';
import { Translator } from './translator';

test('durations are told in days and hours, and in minutes where half hours are not enough', () => {
  Translator.singleton.setTranslations('en', english);
  const durations = [formatDuration(3), formatDuration(1), formatDuration(2.5), formatDuration(0, 2), formatDuration(4, 1)];
  expect(durations).toEqual(['3 hours', '1 hour', '2.5 hours', '2 days', '1 day 4 hours']);
  // 75 minutes is no multiple of 30, so it splits into 1 hour and 15 minutes; the 150 above stay
  // 2.5 hours.
  expect([40, 30, 75].map((minutes) => formatDuration(minutes / 60))).toEqual(['40 minutes', '30 minutes', '1 hour 15 minutes']);
});
