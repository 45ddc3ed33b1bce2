import { beforeAll, expect, test, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import english from 'resources/en.i18n.json';
import {
  formatCityName,
  formatCuisineName,
  formatDuration,
  formatLanguageName,
  formatLocationName,
  formatSubCategory,
} from './display-names';

beforeAll(() => void Translator.singleton.setTranslations('en', english));

test('names from the backend and from addresses read as names', () => {
  const error = vi.spyOn(console, 'error');
  expect([
    formatCityName('chiang-mai'),
    formatCityName('palma de mallorca'),
    formatCityName('são paulo'),
    formatLocationName('amsterdam', 'the netherlands'),
    formatLocationName(null, 'south-korea'),
    formatLocationName(null, null),
    formatLocationName('rome', 'italy', 'Colosseum'),
    formatSubCategory('city-highlight-tours'),
    formatSubCategory('Home dinners'),
    formatSubCategory('unheard-of tours'),
    formatCuisineName('middle eastern'),
    formatLanguageName('español'),
  ]).toEqual([
    'Chiang Mai',
    'Palma De Mallorca',
    'São Paulo',
    'Amsterdam, the Netherlands',
    'South Korea',
    undefined,
    'Colosseum',
    'City highlights tours',
    'Home dinners',
    'Unheard of tours',
    'Middle Eastern',
    'Spanish',
  ]);
  const durations = [formatDuration(3), formatDuration(1), formatDuration(2.5), formatDuration(0, 2), formatDuration(4, 1)];
  expect(durations).toEqual(['3 hours', '1 hour', '2.5 hours', '2 days', '1 day 4 hours']);
  expect([40, 30, 75].map((minutes) => formatDuration(minutes / 60))).toEqual(['40 minutes', '30 minutes', '1 hour 15 minutes']);
  expect(error).not.toHaveBeenCalled();
});
