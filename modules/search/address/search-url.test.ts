/*
 * Checks that searches and addresses turn into each other without loss. The first table writes
 * choices as addresses, and the second reads addresses and expects either none or the redirect to
 * the proper one. Another test looks at the parsed parts, and the longest sends options and pairs
 * of options through both directions. The last calls the path compiler directly, without the
 * rewriting rules.
 */
import { format } from 'date-fns';
import { beforeAll, expect, test } from 'vitest';
import { Translator } from 'core/i18n/translator';
import english from 'resources/en.i18n.json';
import { FILTER_DEFINITIONS, createEmptyFilter, findFilterSubOption } from '../catalogue/filter-catalogue';
import { SUBCATEGORY_CATEGORY } from '../catalogue/subcategories';
import { findFilter, type FilterUid, type SearchFilter } from '../search-filters';
import { parseSearchUrl } from './parse-search-url';
import { SearchPathCompiler } from './search-path-compiler';
import { compileSearchUrl } from './search-url';
import { SEARCH_URL_REWRITES } from './search-url-rewrites';

// The parser falls back on the translator's language when no segment names one. `void` keeps
// vitest from taking a returned value for a teardown function.
beforeAll(() => void Translator.singleton.setTranslations('en', english));

/**
 * Countries with a city of the same name test `readPlace`: /singapore/ names the country alone,
 * /singapore/singapore/ the city as well.
 */
const places = [
  { country: 'italy', city: 'italy' },
  { country: 'italy', city: 'rome' },
  { country: 'singapore', city: 'singapore' },
];
const today = format(new Date(), 'yyyy-MM-dd');

type Choice = [uid: FilterUid, ...values: string[]];
/**
 * Keeps the options in the order given, which decides the one that stands in the path. The `!`
 * checks nothing at run time, so a misspelt value would end up as an undefined option.
 */
const choose = (...choices: Choice[]): SearchFilter[] =>
  choices.map(([uid, ...values]) => ({
    ...createEmptyFilter(uid),
    subOptions: values.map((value) => findFilterSubOption(uid, value)!),
  }));
const withValue = (uid: FilterUid, value: string | number): SearchFilter => ({ ...createEmptyFilter(uid), value });

const category = (...values: string[]): Choice => ['activityType.activity', ...values];
const subcategory = (...values: string[]): Choice => ['subcategory.items[]', ...values];
const tag = (...values: string[]): Choice => ['tags.items[]', ...values];

// Each row has a name, a choice and its address. In the usual group, `settle` drops the 0 children
// as an empty value, and the compiler skips the 4 adults as the default. Of half-day and cheap,
// the duration comes first in the catalogue and takes the shared place in the path, so the price
// goes to the query.
test.each<[string, SearchFilter[], string]>([
  ['nothing', [], '/'],
  ['the usual group', [withValue('adults', 4), withValue('children', 0)], '/'],
  ['a sub-category', choose(subcategory('food-tours')), '/tours/food-tours/'],
  [
    'sub-categories of both categories',
    choose(subcategory('food-tours', 'cooking-classes')),
    '/tours/food-tours/?category[]=activities&subcategory[]=cooking-classes',
  ],
  [
    'two of the filters that share one place in the path',
    choose(['price.items[]', 'cheap'], ['duration.items[]', 'half-day']),
    '/half-day/?price[]=cheap',
  ],
  ['a tag for a way to travel', choose(tag('bike-tours')), '/tours/bike/'],
  ['a tag after it', choose(tag('bike-tours', 'wine-tours')), '/wine-tours/bike/'],
  ['a tag before it', choose(tag('wine-tours', 'bike-tours')), '/wine-tours/bike/'],
  ['an old sub-category', choose(subcategory('food-tours-tastings')), '/tours/food-tours/'],
  ['now', [...choose(['other.availability.items[]', 'now']), withValue('date.to', '2030-01-01')], `/now/?date.from=${today}`],
  ['words with an apostrophe and an accent', [withValue('keywords', "Musée d'Orsay")], '/?keywords[]=mus%C3%A9e%20d%27orsay'],
  ['words that end in half an emoji', [withValue('keywords', 'wine \ud83c')], '/?keywords[]=wine%20%EF%BF%BD'],
])('writes %s', (_what, filters, address) => {
  expect(compileSearchUrl(null, null, 1, filters)).toBe(address);
});

/**
 * The redirects below start with /s because of this base; the one for "celebration" goes to the
 * root without it.
 */
const parse = (address: string) => parseSearchUrl(address, FILTER_DEFINITIONS, places, '/s/');
/**
 * Counts on the sub-categories being the second filter of the catalogue. Naming all those of tours
 * must fold into the category itself.
 */
const allTours = FILTER_DEFINITIONS[1]!.subOptions.filter(({ value }) => SUBCATEGORY_CATEGORY[value] === 'tours');

// `undefined` means that the address is already the proper one. /?adults=4 stays, unlike in the
// table above, because the filters that the parser builds carry no default value. In /italy/-2/
// the number is read as page -2, and pages up to 1 aren't written.
test.each([
  // the order and the form of words don't matter
  ['/rome/italy/2/tour/', '/s/italy/rome/tours/2/'],
  ['/italy/rome/?price[]=cheap', '/s/italy/rome/cheap/'],
  ['/?category[]=tours&category[]=activities', '/s/tours/?category[]=activities'],
  [`/?${allTours.map(({ value }) => `subcategory[]=${value}`).join('&')}`, '/s/tours/'],
  // the first word stays first
  ['/activities/?category[]=tours', undefined],
  ['/espa%C3%B1ol/?language[]=english', undefined],
  // a city that is called like its country is named twice
  ['/singapore/', undefined],
  ['/singapore/singapore/', undefined],
  // pages and people
  ['/italy/1/', '/s/italy/'],
  ['/italy/-2/', '/s/italy/'],
  ['/italy/6th-of-october/', '/s/italy/'],
  ['/?adults=4', undefined],
  ['/?adults=02', '/s/'],
  ['/?adults=100&children=1', '/s/?children=1'],
  // days, of which old links have another form
  ['/?date.from=02-01-2030&date.to=soon', '/s/?date.from=2030-01-02'],
  // texts from outside, as a person and as the browser writes them
  ['/?cuisine[]=Nepali', undefined],
  ['/?keywords[]=Old%20Town', '/s/?keywords[]=old%20town'],
  ["/?keywords[]=l'été&utm=café", undefined],
  ['/?keywords[]=l%27%C3%A9t%C3%A9&utm=caf%C3%A9', undefined],
  ['/?sort=priceAsc&ref=a%26b+c', undefined],
  ['/?SORT=x&ref=d%27e&adults=2', '/s/?adults=2&SORT=x&ref=d%27e'],
  // a tag whose page is gone
  ['/italy/celebration/', '/'],
])('%s leads to %s', (address, redirectUrl) => {
  expect(parse(address).redirectUrl).toBe(redirectUrl);
});

test('reads place, page, filters and what belongs to others', () => {
  const read = parse("/italy/rome/wine-tours/half-day/3/?keywords[]=d'orsay&adults=2&date.from=2030-01-02&Ref=A");
  // Also shows that the address is a proper one: with a redirect, country and city would be null.
  // `Ref=A` keeps its capitals, while words and values of filters are read in lower case.
  expect(read).toMatchObject({ lang: 'en', country: 'italy', city: 'rome', page: 3, unrecognizedQueryParams: [['Ref', 'A']] });
  expect(read.activeFilters.map(({ uid, value, subOptions }) => [uid, value ?? subOptions[0]?.name])).toEqual([
    ['tags.items[]', ''],
    ['duration.items[]', 'Half day'],
    ['keywords', "d'orsay"],
    ['adults', 2],
    ['date.from', '2030-01-02'],
  ]);
});

test('every option, and every pair of options, is read back from the address that it gets', { timeout: 60_000 }, () => {
  const choices = FILTER_DEFINITIONS.flatMap(({ uid, subOptions }) =>
    subOptions.map(({ value }, index) => ({
      uid,
      value,
      filter: choose([uid, value])[0]!,
      position: uid + index,
      isKept: uid !== 'activityType.activity' && !SEARCH_URL_REWRITES[uid]?.options?.[value],
    })),
  );
  type Chosen = (typeof choices)[number];
  // Options of one filter have to share one entry, because the rewriting keeps a single filter for
  // each uid.
  const together = (a: Chosen, b: Chosen) => {
    if (a === b) return [a.filter];
    return a.uid === b.uid
      ? [{ ...a.filter, subOptions: [a, b].flatMap(({ filter }) => filter.subOptions) }]
      : [a.filter, b.filter];
  };

  const wrong: string[] = [];
  for (const one of choices) {
    for (const other of choices) {
      if (one.isKept && other.isKept && one.position > other.position) continue; // the order matters only to what is rewritten
      // Place and page are there so that the parser has to tell them from the words of the
      // filters.
      const address = compileSearchUrl('italy', 'rome', 2, together(one, other));
      // The parser sends these to the root, so there is nothing to read back.
      if (address.includes('celebration')) continue;
      const { redirectUrl, activeFilters } = parse(address);
      const isRead = ({ uid, value }: Chosen) =>
        findFilter(activeFilters, uid)?.subOptions.some((option) => option.value === value);
      const isWhole = [one, other].every((chosen) => !chosen.isKept || isRead(chosen));
      // Collects the failures, so that one run lists every pair that goes wrong with its address.
      if (redirectUrl || !isWhole) wrong.push(`${one.value} + ${other.value}: ${address}`);
    }
  }
  expect(wrong).toEqual([]);
});

test('an address can show filters exactly as given', () => {
  const filters = choose(tag('wine-tours'), category('tours'));
  // `compileSearchUrl` would drop "tours" here, as a tag rules out a category without a chosen
  // sub-category. Here the category stays and takes the path, which moves the tag to the query.
  expect(SearchPathCompiler.compile('south korea', 'seoul', 1, filters)).toBe('/south-korea/seoul/tours/?tag[]=wine-tours');
});
