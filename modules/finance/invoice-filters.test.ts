/*
 * Checks how invoice filters are read from an address, turned into a backend query and changed by
 * the reducer, and which periods are offered. `fetch` is replaced by a mock, so the query is read
 * from the requested address. The date is passed in to keep results independent of the day of the
 * run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchInvoices, hasBegun, invoiceFiltersReducer, readInvoiceFilters, yearsSince } from './invoice-filters';

/**
 * Months count from 0, so 4 is May. The year is a leap year, which the February case relies on.
 */
const MAY = new Date(2024, 4, 20);
const backend = vi.fn<(url: string) => Promise<Response>>();
beforeEach(() => {
  // Builds a new response per call, since a body can be read only once.
  backend.mockImplementation(() => Promise.resolve(Response.json([])));
  vi.stubGlobal('fetch', backend);
});
afterEach(() => vi.unstubAllGlobals());

// Unknown values fall back one by one: `20x4`, `q5` and `bill` give the whole of this year's
// invoices. With `all`, no type is sent.
test.each([
  ['', 'confirmation_date_from=2024-01-01&confirmation_date_to=2024-12-31&type=invoice'],
  ['?range=q2', 'confirmation_date_from=2024-04-01&confirmation_date_to=2024-06-30&type=invoice'],
  ['?range=february&doctype=all', 'confirmation_date_from=2024-02-01&confirmation_date_to=2024-02-29'],
  ['?range=december&year=2023', 'confirmation_date_from=2023-12-01&confirmation_date_to=2023-12-31&type=invoice'],
  ['?doctype=credit-note', 'trip_date_from=2024-01-01&trip_date_to=2024-12-31&type=credit-note'],
  ['?year=20x4&range=q5&doctype=bill', 'confirmation_date_from=2024-01-01&confirmation_date_to=2024-12-31&type=invoice'],
])('what "%s" asks for', async (search, query) => {
  await fetchInvoices(readInvoiceFilters(search, MAY), 2);
  expect(new URL(backend.mock.lastCall![0]).search).toBe(`?page=2&pagesize=15&${query}`);
});

test('another year or kind of date begins with the whole year', () => {
  const filters = readInvoiceFilters('?range=march', MAY);
  const { period } = invoiceFiltersReducer(filters, { type: 'SET_YEAR', value: '2023' });
  expect(period).toEqual({ year: '2023', range: 'all-quarters', type: 'confirmationDate' });
  expect(invoiceFiltersReducer(filters, { type: 'SET_PERIOD_TYPE', value: 'tripDate' }).period).toEqual({
    year: '2024',
    range: 'all-quarters',
    type: 'tripDate',
  });
});

test('only what has begun is offered', () => {
  const offered = (year: string) =>
    (['q1', 'q2', 'q3', 'may', 'june', 'all-quarters'] as const).filter((range) => hasBegun(range, year, MAY));
  // In May, month 4, `q2` has begun with month 3, but `q3` starts at 6 and `june` at 5.
  expect(offered('2024')).toEqual(['q1', 'q2', 'may', 'all-quarters']);
  expect(offered('2023')).toHaveLength(6);
  expect(yearsSince('2021-11-03T10:00:00', MAY)).toEqual(['2024', '2023', '2022', '2021']);
  // Without an opening date only the current year is left.
  expect(yearsSince(undefined, MAY)).toEqual(['2024']);
});
