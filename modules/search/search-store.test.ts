/*
 * Checks the search actions and the SearchStore together, from the call to the request address and
 * back to what the store tells. Only fetch is replaced: each request waits in a list until the
 * test answers it, so a test can look at the state in between or let answers come late. Before
 * each test the storage is cleared and a new store is built, but the clocks of cities in
 * search-actions belong to the module and carry over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { SortingType } from 'core/api/search-address';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { StoreSet } from 'core/store/store-set';
import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import { searchActions } from './search-actions';
import type { FilterUid, SearchFilter, SearchFilters } from './search-filters';
import { SearchStore } from './search-store';

const { LOADING, LOADED, FAILED } = LOADING_STATUS;
const rome: SearchFilters = { lang: 'en', country: 'italy', city: 'rome', page: 1, activeFilters: [] };

/** Requests wait here until the test answers them. */
let requests: { url: URL; answer: (status: number, found?: string[]) => Promise<void> }[];
let store: SearchStore;
let search: (filters: SearchFilters, sorting?: SortingType) => void;

/**
 * One hit for each id, while total stays 40 however many there are. The number of hits in the
 * title shows which answer the store took it from, and the entry with the blank title is there to
 * be dropped.
 */
const answerWith = (found: string[]) => ({
  all: {
    hits: { hits: found.map((_id) => ({ _id, _source: { id: _id, timeZoneOffset: '+14:00' } })), total: 40 },
    aggregations: {
      subcategories: {
        buckets: [
          { key: 'workshops', doc_count: 3 },
          { key: 'home-dinners', doc_count: 2 },
        ],
      },
    },
  },
  title: `With ${found.length}`,
  otherThingsToDo: [{ title: '' }],
});

beforeEach(() => {
  // Recent searches outlive a store, so they have to go before the next one is made.
  localStorage.clear();
  for (const method of ['debug', 'log', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  requests = [];
  vi.stubGlobal(
    'fetch',
    (url: string) =>
      new Promise<Response>((resolve) => {
        const answer = async (status: number, found: string[] = []) => {
          resolve(new Response(JSON.stringify(answerWith(found)), { status }));
          // Lets the promise callbacks behind fetch run first, so that the store has taken in the
          // answer when the test goes on.
          await new Promise((done) => setTimeout(done));
        };
        requests.push({ url: new URL(url), answer });
      }),
  );
  const flux = new StoreSet({ SearchStore: new SearchStore() });
  store = flux.store('SearchStore');
  // The promise is dropped on purpose: waiting for it would block the test, since the answer comes
  // only when the test gives it.
  search = (filters, sorting = 'default') => void searchActions(flux).fetchSearchResults(filters, sorting);
});

/**
 * Looks up with page 1 but gets every page gathered so far, as the page number doesn't separate
 * one search from another.
 */
const pages = () =>
  store.getSearchResult(rome)?.pages.map(({ page, status, data }) => [page, status, data.map((hit) => hit._id)]);

test('pages of a search gather, and one that failed can be asked for again', async () => {
  search(rome);
  expect(pages()).toEqual([[1, LOADING, []]]);
  await requests[0]!.answer(200, ['a', 'b']);
  search({ ...rome, page: 2 });
  await requests[1]!.answer(500);
  expect(pages()).toEqual([
    [1, LOADED, ['a', 'b']],
    [2, FAILED, []],
  ]);
  // The same call again has to replace the failed entry for page 2, not add a third.
  search({ ...rome, page: 2 });
  await requests[2]!.answer(200, ['c']);
  expect(pages()).toEqual([
    [1, LOADED, ['a', 'b']],
    [2, LOADED, ['c']],
  ]);
  // The title comes from the latest answer, which had the one hit 'c'.
  expect(store.getSearchResult(rome)).toMatchObject({ title: 'With 1', maxResults: 40, otherThingsToDo: [] });
  // The answer has no 'activities' bucket: 5 is the sum of 3 workshops and 2 home-dinners.
  expect(store.getAggregations(rome)?.subcategories.buckets).toContainEqual({ key: 'activities', doc_count: 5 });
});

test('in another order a search begins anew, and what was asked for before no longer counts', async () => {
  search(rome);
  await requests[0]!.answer(200, ['a']);
  search({ ...rome, page: 2 });
  // Page 2 of the old order is still unanswered here. Its 'b' arrives before the 'z' of the new
  // order and must not show up among the pages.
  search(rome, 'priceAsc');
  await requests[1]!.answer(200, ['b']);
  await requests[2]!.answer(200, ['z']);
  expect(pages()).toEqual([[1, LOADED, ['z']]]);
  expect(store.getSearchResult(rome)?.sorting).toBe('priceAsc');
});

test('the last three places searched with success are remembered, each once and until its days are over', async () => {
  const searchIn = async (city: string, found: string[]) => {
    search({
      ...rome,
      city,
      activeFilters: [{ ...createEmptyFilter('date.from'), value: city === 'milan' ? '2020-01-01' : null }],
    });
    await requests.at(-1)!.answer(200, found);
  };
  // Naples moves to the front on its second search, which leaves naples, turin, rome. Milan then
  // pushes out rome as the fourth, and is itself left out on reading because its date is long
  // past.
  for (const city of ['rome', 'naples', 'turin', 'naples', 'milan']) await searchIn(city, ['a']);
  // Nothing is found here, so the action doesn't add it to the recent searches.
  await searchIn('atlantis', []);
  // The second store has seen no search and can know them only from the device.
  for (const one of [store, new SearchStore()]) {
    expect(one.getRecentSearches().map(({ city }) => city)).toEqual(['naples', 'turin']);
  }
});

test('what is available today is asked for by the clock of the place', async () => {
  // Only Date is faked, because answer waits for a real setTimeout.
  vi.useFakeTimers({ now: new Date('2030-05-01T11:00:00Z'), toFake: ['Date'] });
  // This first search teaches the action the clock of the city. At +14:00, 11:00 UTC on 1 May is
  // already 01:00 on 2 May there, so today is the 2nd and tomorrow the 3rd, and both replace the
  // chosen 1 May.
  search({ ...rome, city: 'kiritimati' });
  await requests[0]!.answer(200, ['a']);
  const [today, tomorrow] = ['today', 'tomorrow'].map((when) => {
    const uid = 'other.availability.items[]';
    const chosen = { ...createEmptyFilter(uid), subOptions: [findFilterSubOption(uid, when)!] };
    search({ ...rome, city: 'kiritimati', activeFilters: [{ ...createEmptyFilter('date.from'), value: '2030-05-01' }, chosen] });
    return requests.at(-1)!.url.searchParams.get('date.from');
  });
  // Restored before the expectation, so that a failing one doesn't leave the faked date to the
  // next test.
  vi.useRealTimers();
  expect([today, tomorrow]).toEqual(['2030-05-02', '2030-05-03']);
});

test('the backend is asked in its own words', () => {
  // An undefined value keeps what the empty filter has, whereas null overrides it.
  const filter = (uid: FilterUid, value?: string | number | null, ...options: string[]): SearchFilter => ({
    ...createEmptyFilter(uid),
    ...(value !== undefined && { value }),
    subOptions: options.map((option) => findFilterSubOption(uid, option)!),
  });
  const activeFilters = [
    filter('activityType.activity', undefined, 'tours', 'activities'),
    filter('subcategory.items[]', undefined, 'city-tours', 'food-tours'),
    filter('languages.items[]', undefined, 'espa%C3%B1ol'),
    filter('family-friendly'),
    filter('keywords', '50% off'),
    filter('adults', 4),
    filter('children', 0),
    filter('date.from', '2030-05-01'),
    filter('date.to', null),
  ];
  search({ ...rome, country: 'united-kingdom', city: 'london', page: 2, activeFilters }, 'priceAsc');
  // The order of the pairs counts too. Zero children and the activity types are left out, the
  // missing end date takes the start date, hyphens in the country become spaces, and city-tours
  // goes by its query name.
  expect([...requests[0]!.url.searchParams].map((pair) => pair.join('='))).toEqual([
    'fieldset=reactsearch',
    'page=2',
    'subcategory.items[]=city-highlight-tours',
    'subcategory.items[]=food-tours',
    'languages.items[]=español',
    'other.familyfriendly=true',
    'query=50% off',
    'adults=4',
    'date.from=2030-05-01',
    'location.country=united kingdom',
    'location.city=london',
    'lang=en',
    'pagesize=15',
    'date.to=2030-05-01',
    'sort=price',
    'sortorder=asc',
  ]);
});
