/*
 * Drives the store through its own actions, with a `fetch` that hands out queued answers. The
 * approved locations go from a failure to a list and then to a failed renewal; the countries are
 * loaded once.
 */
import { expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { StoreSet } from 'core/store/store-set';
import { LocationsStore, locationsActions } from './locations-store';

const { LOADED, FAILED } = LOADING_STATUS;

test('a list lacks what is no place, can be asked for again, and stays when it can not be renewed', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Taken from the front, one for each request, so their order has to match the order of the
  // fetches below.
  const answers: [status: number, body: unknown][] = [];
  vi.stubGlobal('fetch', () => {
    const [status, body] = answers.shift()!;
    return Promise.resolve(new Response(JSON.stringify(body), { status }));
  });
  const flux = new StoreSet({ LocationsStore: new LocationsStore() });
  const { fetchApprovedLocations, fetchCountries } = locationsActions(flux);
  const store = flux.store('LocationsStore');

  const krakow = { country: 'Poland', area: 'Krakow', city: 'Krakow', image: 'places/Krakow-2' };
  // Of the three records, the first launches far in the future, the second has no date and counts
  // as open, and the third is dropped for want of a country.
  answers.push(
    [500, {}],
    [
      200,
      [
        { ...krakow, launch_date: '2099-04-01' },
        { ...krakow, launch_date: '' },
        { ...krakow, country: null },
      ],
    ],
    [500, {}],
  );
  await fetchApprovedLocations();
  expect(store.getApprovedLocations()).toEqual({ status: FAILED, data: [] });
  await fetchApprovedLocations();
  // This one is answered with 500, yet the list stays LOADED.
  await fetchApprovedLocations();
  const { status, data } = store.getApprovedLocations();
  expect([status, data.map(({ isComingSoon }) => isComingSoon)]).toEqual([LOADED, [true, false]]);
  expect(data[0]).toMatchObject({ country: 'poland', city: 'krakow', image: 'places/Krakow-2' });

  // The entry without a name has to be gone before the store sorts, as `byName` would throw at it.
  answers.push([200, [{ name: 'Spain' }, { callingCode: '0' }, { name: 'Italy' }]]);
  await fetchCountries();
  expect(store.getCountries().data.map(({ name }) => name)).toEqual(['Italy', 'Spain']);
});
