/*
 * Pins down the addresses that lead to, from and between landing pages: the breadcrumb paths, the
 * interlinking blocks and the path for one kind of experience. The cases start from a search for
 * Rome and override single fields, and real catalogue filters are used, so a change to the
 * catalogue can change the outcome here.
 */
import { expect, test } from 'vitest';
import type { Facet } from 'core/records/hits';
import { createEmptyFilter, findFilterSubOption, getFilterDefinition } from 'modules/search/catalogue/filter-catalogue';
import type { FilterUid, SearchFilters } from 'modules/search/search-filters';
import { buildBreadcrumbPaths } from './breadcrumb-paths';
import { categorySearchPath } from './category-search-path';
import { buildInterlinking } from './interlinking';

const SUBCATEGORY = 'subcategory.items[]';
const rome = { country: 'italy', city: 'rome', page: 1, activeFilters: [] };
/**
 * With a value the filter holds that one catalogue option; without one it is the catalogue's whole
 * filter under a fixed name. The exclamation mark only quiets the type check, so a misspelt value
 * would put undefined among the options.
 */
const choose = (uid: FilterUid, value?: string) =>
  value
    ? { ...createEmptyFilter(uid), subOptions: [findFilterSubOption(uid, value)!] }
    : { ...getFilterDefinition(uid), name: 'Family friendly' };
const tours = choose('activityType.activity', 'tours');

// The page itself is left out on page 1, whereas page 2 of Rome also leads to Rome's first page. A
// sub-category brings its category along, as food tours do with tours, but "other" has none. The
// price adds no step, and the category and the duration each start again from the country.
test.each<[Partial<SearchFilters>, string[]]>([
  [{ city: null }, ['/experiences/italy/']],
  [{ page: 2 }, ['/experiences/italy/', '/experiences/italy/rome/']],
  [
    { country: null, city: null, activeFilters: [choose(SUBCATEGORY, 'food-tours')] },
    ['/experiences/tours/', '/experiences/tours/food-tours/'],
  ],
  [{ country: null, city: null, activeFilters: [choose(SUBCATEGORY, 'other')] }, ['/experiences/other/']],
  [
    { city: null, activeFilters: [tours, choose('price.items[]', 'cheap'), choose('duration.items[]', 'full-day')] },
    ['/experiences/italy/', '/experiences/italy/tours/', '/experiences/italy/full-day/'],
  ],
  [{ city: null, activeFilters: [choose('family-friendly')] }, ['/experiences/italy/', '/experiences/italy/family-friendly/']],
])('leads down to a landing page (%#)', (filters, paths) => {
  expect(buildBreadcrumbPaths({ ...rome, ...filters }).map(({ path }) => path)).toEqual(paths);
});

const link = (value: string, label = value) => ({ name: SUBCATEGORY, value, label });
/**
 * Keeps the nesting of blocks, then columns, then addresses, so the expectations also check which
 * column a link stands in.
 */
const urlsOf = (...asked: Parameters<typeof buildInterlinking>) =>
  buildInterlinking(...asked).map(({ linkColumns }) => linkColumns.map((column) => column.map(({ url }) => url)));

test('relates a landing page to others of its category, each once, and to the hosts of its place', () => {
  const links = [
    link('city-highlight-tours'),
    link('city-tours'),
    link('home-dinners'),
    link('day-trips', ''),
    link('unheard-of'),
  ];
  // One address is left of five suggestions: the first two compile to the same one, home dinners
  // belong to another category, day trips have no label and the last is not in the catalogue.
  expect(urlsOf({ ...rome, activeFilters: [tours] }, links, [])).toEqual([
    [['/locals/italy/rome/guides/'], ['/experiences/italy/rome/tours/city-tours/']],
  ]);
  // Without a country there is no column for hosts, and without a chosen category the activity is
  // kept.
  expect(urlsOf({ ...rome, country: null, city: null }, [link('home-dinners')], [])).toEqual([
    [['/experiences/activities/home-dinners/']],
  ]);
  // The only suggestion has no label and there are no editors' blocks, so the hosts of Rome have
  // no block to join.
  expect(urlsOf(rome, [link('day-trips', '')], [])).toEqual([]);
});

test('leads from a second page to second pages, where there are any', () => {
  const counts: Facet = {
    buckets: [
      { key: 'food-tours', doc_count: 16 },
      { key: 'day-trips', doc_count: 15 },
    ],
  };
  // The first column, with the hosts, is skipped. Sixteen food tours reach a second page, so the 2
  // stays; fifteen day trips fit on one, so their address carries no number.
  const [, related] = urlsOf({ ...rome, page: 2 }, [link('food-tours'), link('day-trips')], [], counts)[0]!;
  expect(related).toEqual(['/experiences/italy/rome/tours/food-tours/2/', '/experiences/italy/rome/tours/day-trips/']);
});

test("adds the hosts to editors' links without changing these", () => {
  const blocks = [
    { title: 'Elsewhere', linkColumns: [[{ title: 'Naples', url: '/a/' }]] },
    { title: 'Nothing', linkColumns: [[]] },
  ];
  const before = structuredClone(blocks);
  // Two runs over the same blocks would show a second link to the hosts if the first run had
  // altered them. The block with the empty column disappears.
  for (const _ of [1, 2]) expect(urlsOf({ ...rome, city: null }, [], blocks)).toEqual([[['/locals/italy/guides/'], ['/a/']]]);
  expect(blocks).toEqual(before);
});

// Spaces in a country become hyphens, a missing place leaves no gap in the path, and the
// sub-category appears under its address name, which can differ from its value.
test.each([
  [
    { country: 'united kingdom', city: 'london', experienceType: 'tours', subCategory: 'city-highlight-tours' },
    '/s/united-kingdom/london/tours/city-tours/',
  ],
  [{ country: 'italy', city: null, experienceType: 'activities', subCategory: 'workshops' }, '/s/italy/activities/workshops/'],
  [{ country: null, city: null, experienceType: 'tours', subCategory: 'day-trips' }, '/s/tours/day-trips/'],
])('finds one kind of experience (%#)', (category, path) => {
  expect(categorySearchPath(category)).toBe(path);
});
