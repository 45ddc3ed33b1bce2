/*
 * Checks how the two filter stores start from remembered values, the address and the clock, and
 * how later actions change the search and the device's memory. Each test first fills the storage
 * or sets the address and only then makes a store, because the constructors read them. Actions run
 * through a real StoreSet, and results are compared as plain values by filter uid. Most days are
 * counted from today, while the tests about passing time set the clock themselves.
 */
import { addDays, format } from 'date-fns';
import { beforeEach, expect, test, vi } from 'vitest';
import { storageCache } from 'core/browser/storage-cache';
import { StoreSet } from 'core/store/store-set';
import { ExperienceFilterStore, experienceFilterActions } from './experience-filter-store';
import { FiltersStore, filtersActions } from './filters-store';
import { createEmptyFilter } from './catalogue/filter-catalogue';
import { mergeStoredGuestsAndDates, recallGuestsAndDates } from './guests-and-dates';
import { type FilterUid, type SearchFilters } from './search-filters';

/**
 * Negative numbers give days that are over, so day(-1) is yesterday.
 */
const day = (from: number) => format(addDays(new Date(), from), 'yyyy-MM-dd');
/**
 * Writes through storageCache, as the values have to be found again by code that reads them there.
 */
const keep = (values: Record<string, unknown>) => {
  localStorage.clear();
  for (const [key, value] of Object.entries(values)) storageCache.set(key, value);
};
/**
 * The order matters: the tests take the dates from positions 2 and 3.
 */
const kept = () => ['adults', 'children', 'date_from', 'date_to'].map((key) => storageCache.get(key));
/**
 * A filter without a value is shown by the values of its sub-options, so one with nothing chosen
 * reads as an empty list.
 */
const valuesOf = ({ activeFilters }: SearchFilters) =>
  Object.fromEntries(activeFilters.map(({ uid, value, subOptions }) => [uid, value ?? subOptions.map((one) => one.value)]));

function start() {
  const flux = new StoreSet({ FiltersStore: new FiltersStore() });
  const store = flux.store('FiltersStore');
  return { store, act: filtersActions(flux), values: () => valuesOf(store.getFilters()) };
}

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  keep({});
});

// Expected are adults, children, start and end. A stay from yesterday to tomorrow becomes one from
// today to tomorrow. In the last row the end is dropped for being past, and the start in three
// days stays.
test.each([
  ['nothing', {}, [4, 0, null, null]],
  ['nonsense', { adults: '0', children: 'abc', date_from: 'soon', date_to: '2020-01-01' }, [4, 0, null, null]],
  ['a stay that has begun', { adults: 2, date_from: day(-1), date_to: day(1) }, [2, 0, day(0), day(1)]],
  ['a stay that is over', { date_from: day(-3), date_to: day(-1) }, [4, 0, null, null]],
  ['an end before the start', { date_from: day(3), date_to: day(-1) }, [4, 0, day(3), null]],
])('starts from %s', (_what, stored, expected) => {
  keep(stored);
  const { store, values } = start();
  const { 'date.from': from, 'date.to': to } = values();
  // The same expectation serves twice: null stands for an empty filter here, which valuesOf shows
  // as [], and for a missing entry in the storage below.
  expect([store.getAdults(), store.getChildren(), from, to]).toEqual(expected.map((value) => value ?? []));
  expect(kept().slice(2)).toEqual(expected.slice(2));
});

test('an availability is a start date for this search only, and chosen days take its place', () => {
  keep({ date_from: day(5) });
  const { act, values } = start();
  act.setAvailabilityFilter({ availability: 'tomorrow' });
  expect(values()).toMatchObject({ 'date.from': day(1), 'other.availability.items[]': ['tomorrow'] });
  // The storage still has the day from before, although the search now starts tomorrow.
  expect(kept()[2]).toBe(day(5));
  act.setDates({ selectedFrom: day(2), selectedTo: '' });
  expect(values()).toMatchObject({ 'date.from': day(2), 'date.to': [], 'other.availability.items[]': [] });
  expect(kept().slice(2)).toEqual([day(2), null]);
});

test('an address means the same for everybody, and one that says nothing of guests and dates takes those remembered', () => {
  const { store, act } = start();
  // Does what opening an address does: the parsed filters are completed from memory and handed to
  // the store, which in turn remembers what was chosen. Each call therefore affects the next one.
  const open = (chosen: Partial<Record<FilterUid, string | number>>) => {
    const activeFilters = Object.entries(chosen).map(([uid, value]) => ({ ...createEmptyFilter(uid as FilterUid), value }));
    const parsed = { lang: 'en', country: 'italy', city: null, page: 2, activeFilters };
    act.setFilters(mergeStoredGuestsAndDates(parsed, { activeFilters: recallGuestsAndDates() }));
    return valuesOf(store.getFilters());
  };
  act.setGuests({ nrOfAdults: 2, nrOfChildren: 1 });
  act.setDates({ selectedFrom: day(2), selectedTo: day(3) });
  // Naming the adults is enough to make the address the same for everybody, so the remembered
  // child and both days are left out.
  expect(open({ adults: 3 })).toEqual({ adults: 3, children: 0, 'date.from': [], 'date.to': [] });
  expect(open({ 'date.from': day(5) })).toEqual({ adults: 4, children: 0, 'date.from': day(5), 'date.to': [] });
  // The 3 adults come from the first address, as the usual 4 of the second don't count as chosen.
  // Its start date replaced both remembered days, which leaves no end.
  const remembered = { adults: 3, children: 0, 'date.from': day(5), 'date.to': [] };
  expect(open({})).toEqual(remembered);
  // Days that are over are dropped before the merge, so this address counts as naming nothing.
  expect(open({ 'date.from': day(-2), 'date.to': day(-1) })).toEqual(remembered);

  // Flushing takes the dates out of the search but leaves place and guests.
  act.flushFilters();
  expect(store.getFilters()).toMatchObject({ country: 'italy', city: null });
  expect(valuesOf(store.getFilters())).toEqual({ adults: 3, children: 0 });
});

test('days that pass while the program is open count as not chosen', () => {
  vi.useFakeTimers({ now: new Date(2030, 4, 1, 12) });
  const { act, values } = start();
  act.setAvailabilityFilter({ availability: 'tomorrow' });
  // Tomorrow meant 2 May when it was chosen. On 4 May that day is over, and the availability goes
  // with it.
  vi.setSystemTime(new Date(2030, 4, 4, 12));
  expect(values()).toMatchObject({ 'date.from': [], 'other.availability.items[]': [] });
  act.setDates({ selectedFrom: '2030-05-05', selectedTo: '2030-05-07' });
  // The stay began on the 5th and ends on the 7th, so on the 6th it is shortened to start that
  // day.
  vi.setSystemTime(new Date(2030, 4, 6, 12));
  expect(values()).toMatchObject({ 'date.from': '2030-05-06', 'date.to': '2030-05-07' });
  vi.useRealTimers();
});

// Expected are adults, children and date. An empty or zero number of adults is not taken from the
// address, and 02-01-2099 is read with the day first. A remembered day hides the one in the
// address, even if it is over, as in the fourth row.
test.each([
  ['', {}, [4, 0, null]],
  ['?adults=2&children=1&date=2099-01-02', { adults: 3 }, [2, 1, '2099-01-02']],
  ['?adults=&date=02-01-2099', { adults: 3 }, [3, 0, '2099-01-02']],
  ['?adults=0&date=2099-01-02', { date_from: day(-1) }, [4, 0, null]],
  ['?date=2099-01-02', { date_from: day(3) }, [4, 0, day(3)]],
  ['?date=soon', {}, [4, 0, null]],
])('the page of an experience, opened with "%s", starts from what is known', (query, stored, expected) => {
  keep(stored);
  // Changes the address without loading a page, and has to come before the store is made, which
  // reads the query in its constructor.
  window.history.replaceState(null, '', `/${query}`);
  const store = new ExperienceFilterStore();
  expect([store.getAdults(), store.getChildren(), store.getDate()]).toEqual(expected);
});

test('on the page of an experience, nobody chooses a day that is over', () => {
  window.history.replaceState(null, '', '/');
  // Ten minutes before midnight, 1 May can still be chosen. After the clock moves on it is past.
  vi.useFakeTimers({ now: new Date(2030, 4, 1, 23, 50) });
  const flux = new StoreSet({ ExperienceFilterStore: new ExperienceFilterStore() });
  const { setDate, setDateTime } = experienceFilterActions(flux);
  const store = flux.store('ExperienceFilterStore');
  setDate({ date: '2030-05-01' });
  vi.setSystemTime(new Date(2030, 4, 2, 0, 10));
  setDate({ date: '2030-05-03' });
  // The past date is ignored while the time that comes with it is kept.
  setDateTime({ date: '2030-05-01', time: '09:00' });
  vi.useRealTimers();
  expect(store.getFilters()).toMatchObject({ date: '2030-05-03', time: '09:00' });
});
