/*
 * Feeds names as the backend and addresses write them, slugs and plain words alike, to the
 * formatters of places and of the search catalogue. The results are compared in one go with the
 * English texts.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { formatCuisineName, formatLanguageName, formatSubCategory } from 'modules/search/catalogue/display-names';
import english from 'resources/en.i18n.json';
import { formatCityName, formatLocationName } from './display-names';

// `void` drops the return value, because Vitest would take a returned function for clean-up.
beforeAll(() => void Translator.singleton.setTranslations('en', english));

test('names from the backend and from addresses read as names', () => {
  // Set before the formatters run, so that it sees what they log.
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
    'Palma de Mallorca',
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
  // A name without a translation, such as "unheard-of tours", has to fall back to its own words
  // without an error.
  expect(error).not.toHaveBeenCalled();
});
