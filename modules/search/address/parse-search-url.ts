import { isSupported } from 'core/i18n/languages';
import { Translator } from 'core/i18n/translator';
import { decodeSegment } from 'core/navigation/paths';
import { readDay } from '../guests-and-dates';
import { findFilter, type SearchFilter } from '../search-filters';
import { plural, singular } from './inflection';
import { readPlace, type Place } from './read-place';
import type { QueryPairs } from './search-path-compiler';
import { compileSearchUrl } from './search-url';
import { joinSubcategories } from './search-url-rewrites';

/** What an address asks for, or the address that stands in its place. */
export interface ParsedSearchUrl {
  lang: string;
  country: string | null;
  city: string | null;
  activeFilters: SearchFilter[];
  page: number;
  /** What belongs to others: campaigns, partners, the sort order. */
  unrecognizedQueryParams: QueryPairs;
  /** The rest is empty when it is set. */
  redirectUrl?: string;
}

const lower = (text: string) => text.toLowerCase();

const forms = new Map<string, string[]>();

/** Old links have slugs in the singular or in the plural. */
function formsOf(value: string) {
  let known = forms.get(value);
  if (!known) {
    const text = lower(decodeSegment(value));
    forms.set(value, (known = [text, singular(text), plural(text)]));
  }
  return known;
}

/** A number of people as it is written, so "2" and not "02". A hundred or more is a slip, which later searches would remember. */
const readCount = (text = '') => (/^(0|[1-9]\d?)$/.test(text) ? Number(text) : undefined);

/** What an address says about one filter. Options may stand in the path or in the query, whatever their filter. */
function readFilter(definition: Readonly<SearchFilter>, segments: readonly string[], values: readonly string[]) {
  const { id, uid, name, queryName, searchWithOthersQueryName } = definition;
  const isIn = (words: readonly string[]) => (text: string) => formsOf(text).some((form) => words.includes(form));
  const inPath = definition.subOptions.filter(({ value }) => isIn(segments)(value));
  const inQuery = definition.subOptions.filter((option) => !inPath.includes(option) && isIn(values)(option.value));
  const subOptions = [...inPath, ...inQuery].map((option) => ({ ...option }));

  let value: SearchFilter['value'];
  if (uid === 'adults' || uid === 'children') value = readCount(values[0]);
  else if (uid === 'date.from' || uid === 'date.to') value = readDay(values[0]);
  else if (definition.value) value = isIn([...segments, ...values])(String(definition.value)) ? definition.value : undefined;
  else if (!definition.subOptions.length) value = values[0];
  if (!value && !subOptions.length) return [];
  return [{ id, uid, name, queryName, searchWithOthersQueryName, value, subOptions }];
}

/** The first segment that is a number as a whole. */
const readPage = (segments: readonly string[]) => Number(segments.find((segment) => /^[+-]?\d+$/.test(segment)) ?? 1);

/**
 * Reads what stands behind the base path of an experience search, query included. An address that is not the one
 * address of what it asks for leads there.
 */
export function parseSearchUrl(
  pathAndQuery: string,
  definitions: readonly Readonly<SearchFilter>[],
  approvedLocations: readonly Place[],
  base = '/experiences/',
): ParsedSearchUrl {
  const [writtenPath, writtenQuery = ''] = pathAndQuery.split('?');
  // Accents and apostrophes as the browser's location has them, whoever wrote the address.
  const { pathname, search, searchParams } = new URL(`http://search${writtenPath}?${writtenQuery}`);
  const segments = pathname
    .split('/')
    .filter(Boolean)
    .map((segment) => lower(decodeSegment(segment)));
  const query = [...searchParams];
  const valuesOf = (queryName: string) => query.filter(([name]) => lower(name) === queryName).map(([, value]) => lower(value));

  const lang = segments.find(isSupported) ?? Translator.getLanguageCode();
  const { country, city } = readPlace(segments, approvedLocations);
  const page = readPage(segments);
  const activeFilters = joinSubcategories(
    definitions.flatMap((definition) => readFilter(definition, segments, valuesOf(definition.queryName))),
  );
  const names = new Set(definitions.map(({ queryName }) => queryName));
  const unrecognizedQueryParams = query.filter(([name]) => !names.has(lower(name)));

  const leadsTo = (redirectUrl: string): ParsedSearchUrl => ({
    lang,
    country: null,
    city: null,
    activeFilters: [],
    page: 0,
    unrecognizedQueryParams: [],
    redirectUrl,
  });
  const tags = findFilter(activeFilters, 'tags.items[]')?.subOptions;
  if (tags?.some(({ value }) => value === 'celebration')) return leadsTo('/');
  const address = compileSearchUrl(country, city, page, activeFilters, unrecognizedQueryParams);
  if (address !== pathname + search) return leadsTo(base.replace(/\/$/, '') + address);
  return { lang, country, city, activeFilters, page, unrecognizedQueryParams };
}
