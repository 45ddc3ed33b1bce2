/*
 * Holds the translated texts against the marketplace that market() builds. The first block goes
 * through whole languages for stray, empty or untranslated entries, the second compares the
 * headings of a search, and the last sends one prepared tour through wordsFor. They read the text
 * files themselves, so a sentence changed there can fail a test here.
 */
import { expect, it, test } from 'vitest';
import { market } from './market';
import { searchExperiences } from './search';
import { wordsOfHost, translationsIn, wordsFor } from './translations';

it.each(['de', 'es', 'fr', 'it', 'nl'])('has the marketplace in %s', (language) => {
  const titles = new Set(market().offers.map(({ experience }) => experience.title));
  const translations = [...translationsIn(language)];
  // A translation is found by the host's title alone, so one whose title fits no offer would never
  // be shown.
  expect(translations.filter(([title]) => !titles.has(title)).map(([title]) => title)).toEqual([]);
  // A language without a file gives an empty map, which would pass the checks around this one.
  expect(translations).not.toHaveLength(0);
  expect(translations.filter(([, { title, teaser }]) => !title || !teaser)).toEqual([]);
  const hosts = market().hosts.map(({ record }) => record.personal_title);
  // wordsOfHost gives back its input when it has no entry, so equal words count as untranslated.
  expect(hosts.filter((title) => wordsOfHost(title, language) === title).length).toBeLessThan(5); // some say the same everywhere
});

test.each([
  ['de', 'country=the+netherlands', 'Erlebnisse in den Niederlanden', 'Die {nrOfResults} besten Erlebnisse in den Niederlanden'],
  ['fr', 'country=italy', 'Que faire en Italie', 'Top {nrOfResults} des activités en Italie'],
  [
    'es',
    'country=italy&location.city=rome&subcategory.items[]=food-tours&languages.items[]=deutsch',
    'Tours gastronómicos en Roma',
    'Tours gastronómicos en Roma con un guía que habla alemán: top {nrOfResults}',
  ],
  ['it', 'country=spain&tags.items[]=tapas-tours', 'Tour delle tapas in Spagna', 'Tour delle tapas in Spagna: top {nrOfResults}'],
])('heads a search in %s for %s', (language, place, title, topSearchesTitle) => {
  expect(searchExperiences(new URLSearchParams(`lang=${language}&location.${place}`))).toMatchObject({ title, topSearchesTitle });
});

it('tells in French what one tour has of its own, where it goes and what all tours say', () => {
  const { experience } = market().offers.find(({ experience: { title } }) => title === 'A family eats its way through Prati')!;
  // wordsFor knows a route by " and " before the last stop, so the last comma has to go.
  const route = experience.schedule
    .map(({ when }) => when)
    .join(', ')
    .replace(/, (?!.*, )/, ' and ');
  // The first two give way to the tour's own highlights by position; the last is in no table and
  // stays.
  const highlights = ['Small people', 'Short ways', route, 'Nobody counts points', 'Something new'];
  const host = experience.hosts[0]!.firstName;
  const included_translated = [`A map with ${host}'s notes on it`];
  expect(wordsFor({ ...experience, included_translated, lists: { ...experience.lists, highlights } }, 'fr')).toMatchObject({
    included_translated: [`Un plan annoté par ${host}`],
    lists: {
      highlights: [
        'Jamais plus de huit minutes de marche, et des toilettes à chaque arrêt',
        'Les petits forment le jury des glaces',
        'Via Cola di Rienzo, Marché Trionfale et Via dei Gracchi',
        'Personne ne compte les points',
        'Something new',
      ],
    },
  });
  expect(wordsFor(experience, 'en')).toEqual({});
});
