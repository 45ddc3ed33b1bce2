/*
 * Covers the travel days in an address, read and written, and the links between pages about one
 * place. The clock is held at 10 May 2030 and the language set to English before each test,
 * because both the check for past days and the paths depend on them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import type { HostFacets } from 'core/records/host';
import type { LocalsFilterGroup } from 'modules/search/locals/locals-filters';
import { buildLocalsBreadcrumbs, buildLocalsInterlinks } from './locals-links';
import { readSearchDates, withSearchDates } from './search-dates';

beforeEach(async () => {
  // Only Date is faked, so real timers keep running for whatever has to be awaited. A time without
  // an offset is read as local, which makes it the 10th in every time zone.
  vi.useFakeTimers({ now: new Date('2030-05-10T12:00'), toFake: ['Date'] });
  await Translator.setLanguageCode('en');
});
afterEach(() => void vi.useRealTimers());

// The 10th is today and still counts. A start on the 9th is over and takes its end with it,
// although the 12th is still to come: no end is kept without a valid start.
it.each([
  ['today alone', 'date.from=2030-05-10', '2030-05-10', null],
  ['a stay', 'date.from=2030-05-11&date.to=2030-05-12', '2030-05-11', '2030-05-12'],
  ['a day that is over', 'date.from=2030-05-09&date.to=2030-05-12', null, null],
  ['an end without a beginning', 'date.to=2030-05-12', null, null],
  ['an end before the beginning', 'date.from=2030-05-12&date.to=2030-05-11', null, null],
  ['no day at all', 'date.from=soon', null, null],
])('reads %s', (_what, search, from, to) => {
  expect(readSearchDates(search)).toEqual({ from, to });
});

it('writes other days and leaves the rest of the query alone', () => {
  const search = '?languages=deutsch&date.from=2030-05-10&date.to=2030-05-12&modal=date-filter';
  // The old end has to go with the old start, or 12 May would stand behind 1 June.
  expect(withSearchDates(search, { from: '2030-06-01' })).toBe('?languages=deutsch&date.from=2030-06-01');
  // An end alone is not written, and the old start is removed as well, so nothing is left of the
  // query.
  expect(withSearchDates('?date.from=2030-05-10', { to: '2030-05-12' })).toBe('');
});

const friendly: LocalsFilterGroup = { uid: 'other', options: [{ id: 0, name: 'Family Friendly', value: 'family-friendly' }] };
const place = { country: 'united kingdom', city: 'london' };
/**
 * Español is listed before english but has fewer hosts, so the expected order shows the sorting.
 * Deutsch has none and must vanish. Family friendly hosts are found under the key 1, with a count
 * of 3.
 */
const facets: HostFacets = {
  languages: {
    buckets: [
      { key: 'español', doc_count: 2 },
      { key: 'english', doc_count: 9 },
      { key: 'deutsch', doc_count: 0 },
    ],
  },
  family_friendly: {
    buckets: [
      { key: 1, doc_count: 3 },
      { key: 'F', doc_count: 6 },
    ],
  },
};

it('leads to a page for each kind of guide that the place has, and from there only on', () => {
  // Addresses are compared decoded, so that español can be written out below.
  const urls = (activeFilters: LocalsFilterGroup[]) =>
    buildLocalsInterlinks({ ...place, activeFilters }, facets).map(({ url }) => decodeURI(url));
  expect(urls([])).toEqual([
    '/experiences/united-kingdom/london/',
    '/locals/united-kingdom/london/guides/english/',
    '/locals/united-kingdom/london/guides/español/',
    '/locals/united-kingdom/london/guides/family-friendly/',
  ]);
  expect(urls([friendly])).toEqual(['/experiences/united-kingdom/london/']);
  // Each step of the trail adds one part to the path: country, city, then the chosen option.
  expect(buildLocalsBreadcrumbs({ ...place, activeFilters: [friendly] }).map(({ path }) => path)).toEqual([
    '/locals/united-kingdom/guides/',
    '/locals/united-kingdom/london/guides/',
    '/locals/united-kingdom/london/guides/family-friendly/',
  ]);
});
