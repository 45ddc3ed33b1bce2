/*
 * Runs whole searches on the sandbox's own market and checks what comes back: which experiences
 * fit, in what order, and whether counts and pages agree with each other. Queries are written as
 * in an address and go through the same parsing as real ones. Where a result needs an independent
 * answer, the tests work it out from the market's offers and hosts. Each test starts at the same
 * fixed moment.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Experience } from 'core/records/experience';
import { searchHostsWithOthers } from './host-search';
import { agendaOf, market } from './market';
import { searchExperiences } from './search';

const search = (query: string) => searchExperiences(new URLSearchParams(query));
/**
 * Asks for a hundred at once, so that a check on every hit looks beyond a short first page.
 */
const found = (query: string) => search(`pagesize=100&${query}`).all.hits.hits.map(({ _source }) => _source);
const ROME = 'location.country=italy&location.city=rome';

// The dates asked for below are in May 2026, so the clock has to stand shortly before them. Timers
// other than Date stay real. Modules are loaded before this runs: what they work out at load still
// has the actual date.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-05-04T09:00:00Z'), toFake: ['Date'] }));

// Each row is a name, a query and what has to be true of every hit, not just of one. A plus in a
// query is read as a space.
it.each<[string, string, (experience: Experience) => boolean]>([
  ['a place of two words', 'location.country=united+kingdom', ({ country }) => country === 'United Kingdom'],
  [
    'a kind by its other name',
    `${ROME}&subcategory.items[]=city-tours`,
    ({ subCategoryFormatted }) => subCategoryFormatted === 'city-highlight-tours',
  ],
  ['a price for four', `${ROME}&price.items[]=cheap&adults=4`, ({ pricing }) => pricing.searchable_price[4]! <= 34],
  [
    'families, whose children join free',
    `${ROME}&other.familyfriendly=true&adults=2&children=2`,
    ({ is_family_friendly }) => is_family_friendly,
  ],
  ['a group that fits', `${ROME}&adults=9`, ({ maxPeople }) => maxPeople >= 9],
  ['a Saturday', `${ROME}&date.from=2026-05-16`, ({ availabledates }) => availabledates.includes('2026-05-16')],
  ['words from anywhere in the text', 'query=Gaudí+bench', ({ city }) => city === 'Barcelona'],
  ['short words without their accents', 'query=cu+chi', ({ title }) => title.startsWith('Củ Chi')],
  ["a word of the reader's language", 'query=florenz+touren&lang=de', ({ city }) => city === 'Florence'],
  ['a sight by its usual name', 'query=Eiffel+Tower+tickets', ({ city }) => city === 'Paris'],
  ['several by the word for one', 'query=whisky', ({ city }) => city === 'Edinburgh'],
  ['a country without its article', 'location.country=netherlands', ({ city }) => city === 'Amsterdam'],
  ['experiences over video', 'activityType.activity=online', ({ attributes }) => attributes.preparationInfo !== undefined],
])('finds %s', (_, query, fits) => {
  // An empty result would pass the second check, so it is ruled out first. Comparing titles with
  // an empty list makes a failure name the experiences that don't fit.
  const experiences = found(query);
  expect(experiences.length).toBeGreaterThan(0);
  expect(experiences.filter((experience) => !fits(experience)).map(({ title }) => title)).toEqual([]);
});

it('puts first what says the words together', () => {
  expect(found('query=prague+castle')[0]?.title).toMatch(/^Prague's Old Town/);
});

it('finds nothing for words that no text has, in whatever script', () => {
  expect(['Malmö', '汉语', 'कोलकाता'].flatMap((words) => found(`query=${words}`))).toEqual([]);
});

it('takes a language for spoken only when its speaker is free on the day', () => {
  const day = '2026-05-16';
  const shared = found(`${ROME}&languages.items[]=português&date.from=${day}`);
  // Speaking Portuguese and being free are asked of the same host. An experience where one host
  // speaks it and another is free that day must not be found.
  const free = market().offers.filter(({ experience, place }) =>
    experience.hosts.some(
      ({ id, languages }) =>
        place.slug === 'rome' &&
        languages.some(({ language_code }) => language_code === 'pt') &&
        agendaOf(market().offers.find((offer) => offer.experience === experience)!).byHost[id]!.includes(day),
    ),
  );
  // Sorted, as the search ranks its hits and the market's offers have an order of their own.
  expect(shared.map(({ id }) => id).sort()).toEqual(free.map(({ experience }) => experience.id).sort());
});

it.each([
  ['subcategories', 'subcategory.items[]'],
  ['languages', 'languages.items[]'],
  ['durationRanges', 'duration.items[]'],
  ['priceRanges', 'price.items[]'],
  ['transport_mode', 'other.transport_mode.items[]'],
  ['tags', 'tags.items[]'],
] as const)('counts in %s what choosing the value finds', (facet, parameter) => {
  // Other filters are already chosen, so the counts have to take these into account and can't
  // simply be those of the whole place.
  const chosen = `${ROME}&adults=2&activityType.activity=tours`;
  const { buckets } = search(chosen).all.aggregations[facet];
  expect(buckets.length).toBeGreaterThan(1);
  // Keys may hold spaces, accents or signs that mean something in a query, hence the encoding. The
  // key stands on both sides so that a failure shows which value is miscounted.
  for (const { key, doc_count } of buckets)
    expect([key, search(`${chosen}&${parameter}=${encodeURIComponent(key)}`).all.hits.total]).toEqual([key, doc_count]);
});

it('counts all hosts elsewhere in the country', () => {
  // Hosts in Verona itself are left out, being at the searched place and not elsewhere.
  const italians = market().hosts.filter(({ place }) => place.country === 'Italy' && place.slug !== 'verona');
  const { others } = searchHostsWithOthers(new URLSearchParams('location.country=italy&location.city=verona'));
  expect(others!.hits.total).toBe(italians.length);
});

it('cuts the sorted results into pages without doubles or gaps', () => {
  const query = `${ROME}&adults=2&sort=price&sortorder=asc&pagesize=15`;
  const { total } = search(query).all.hits;
  // Pages count from 1, and the last may be partly filled: 31 hits make three pages, of 15, 15 and
  // 1.
  const pages = Array.from({ length: Math.ceil(total / 15) }, (_, i) => search(`${query}&page=${i + 1}`).all.hits.hits).flat();
  // Works out the price for two again, as adults=2 is in the query: 50 with a discount of 0.1
  // counts as 45.
  const prices = pages.map(({ _source: { pricing, experienceDiscount } }) => {
    const price = pricing.searchable_price[2] ?? pricing.advertised_price_origin.amount.value;
    return price * (1 - (experienceDiscount?.discount ?? 0));
  });
  // A double on one page pushes another hit out, which leaves fewer different ids than the total.
  expect(new Set(pages.map(({ _id }) => _id)).size).toBe(total);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
});
