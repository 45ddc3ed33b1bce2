/*
 * Checks that addresses of host searches are read into filters and written back in one fixed form.
 * Reading yields a redirect address when the given one differs from that form, and an empty text
 * when it matches. The other tests toggle options and convert between searches for hosts and for
 * experiences.
 */
import { expect, test, vi } from 'vitest';
import { createEmptyFilter } from '../catalogue/filter-catalogue';
import { LocalsSearchPathCompiler, buildLocalsToggleUrl, readLocalsAddress } from './locals-address';
import { countSelectedOptions, toExperienceFilters, toLocalsFilters } from './locals-filters';

/**
 * Singapore is both country and city, so the same word has to be read twice from one path.
 */
const places = [
  { country: 'italy', city: 'rome' },
  { country: 'spain', city: 'madrid' },
  { country: 'singapore', city: 'singapore' },
];
/**
 * Splits the address as a browser does, giving the query its question mark back only when there is
 * one.
 */
const read = (address: string) => {
  const [path = '', query = ''] = address.split('?');
  return readLocalsAddress(path, query && `?${query}`, places);
};

test.each([
  ['/l/italy/rome/guides/', ''],
  ['/de/locals/italy/rome/guides/english/?modal=date-filter', ''],
  ['/l/italy/rome/', '/italy/rome/guides/'],
  ['/l/italy/atlantis/guides/', '/italy/guides/'],
  ['/l/atlantis/?utm=x', '/'],
  ['/l/singapore/singapore/guides/', ''],
  ['/l/italy/rome/guides/?Languages=English', '/italy/rome/guides/english/'],
  ['/l/italy/rome/guides/deutsch/english/', '/italy/rome/guides/english/'],
  ['/l/spain/madrid/guides/espa%C3%B1ol/', ''],
  ['/l/italy/rome/guides/family-friendly/?languages=english&date.from=2030-05-01&gclid=Ab%26C', ''],
])('%s leads to "%s"', (address, redirect) => {
  vi.spyOn(console, 'log').mockReturnValue();
  const filters = read(address);
  expect(filters.redirectUrl).toBe(redirect);
  // A redirect has to lead to an address that needs no further one, or the page would redirect
  // again and again.
  expect(read(`/l${redirect || '/'}`).redirectUrl).toBe('');
});

test('an option comes and goes', () => {
  const filters = read('/l/italy/rome/guides/english/?languages=deutsch');
  // One language comes from the path and one from the query, and both count.
  expect(countSelectedOptions(filters.activeFilters)).toBe(2);
  const [language] = filters.activeFilters[0]!.options;
  // With English gone, German is the first language left and moves from the query into the path.
  expect(buildLocalsToggleUrl('languages', language!, filters)).toBe('/italy/rome/guides/deutsch/');
  // The path has room for one such word, and family-friendly goes before languages, so both of
  // these move to the query.
  expect(buildLocalsToggleUrl('other', { id: 0, name: '', value: 'family-friendly' }, filters)).toBe(
    '/italy/rome/guides/family-friendly/?languages=english&languages=deutsch',
  );
});

test('a search for experiences becomes one for their hosts, and back', () => {
  const children = { ...createEmptyFilter('children'), value: 2 };
  const start = { ...createEmptyFilter('date.from'), value: '2030-05-01' };
  const locals = toLocalsFilters({ country: 'italy', city: 'rome', activeFilters: [children, start] });
  // Two children become the family-friendly option, while the start date stays in the query.
  expect(LocalsSearchPathCompiler.compile(locals)).toBe('/italy/rome/guides/family-friendly/?date.from=2030-05-01');
  const { activeFilters } = toExperienceFilters(read('/l/italy/rome/guides/english/?date.from=2030-05-01'));
  // The way back adds tours as the activity, which the address doesn't mention.
  expect(activeFilters.map(({ uid, value, subOptions }) => [uid, value ?? subOptions[0]?.value])).toEqual([
    ['activityType.activity', 'tours'],
    ['date.from', '2030-05-01'],
    ['languages.items[]', 'english'],
  ]);
});
