/*
 * Puts amounts through the price text, the conversion and the price per person, and checks when
 * exchange rates are fetched. The converter keeps its rates and its once-only flag at module
 * level, so the tests import the modules anew, and `fetch` fails by default, which leaves the
 * built-in rates in force.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { storageCache } from 'core/browser/storage-cache';

const answer = vi.fn<typeof fetch>();

beforeEach(() => {
  vi.resetModules();
  vi.stubGlobal('fetch', answer);
  answer.mockRejectedValue(new Error('offline'));
});
afterEach(() => {
  vi.unstubAllGlobals();
  answer.mockReset();
  localStorage.clear();
});

/**
 * Imported only when a test runs: an import at the top would keep the instance from before
 * `vi.resetModules()`.
 */
const priceService = async () => (await import('./price-service')).PriceService;

test('amounts are written as people of the currency read them', async () => {
  const { getPrettyPrice } = await priceService();
  // Whether decimals show is decided before rounding: 99.995 isn't whole, so it becomes £100.00.
  // 'free' parses to NaN, which isn't above zero.
  const cases: [Parameters<typeof getPrettyPrice>, string][] = [
    [[12], '€12'],
    [[12.5, 'USD'], '$12.50'],
    [['15', 'EUR'], '€15'],
    [[99.995, 'GBP'], '£100.00'],
    [[-3, 'GBP'], '£0'],
    [[undefined], '€0'],
    [['free'], '€0'],
    [[15, 'SGD'], '$15SGD'],
    [[4500, 'LKR'], 'SL Re4500LKR'],
    [[12, 'XYZ'], 'XYZ12'],
  ];
  for (const [amount, text] of cases) expect(getPrettyPrice(...amount)).toBe(text);
});

test('euros are converted, and stay euros where a currency has no rate', async () => {
  const prices = await priceService();
  expect(prices.getPrettyPriceFromEur(100, 'USD')).toBe('$111.46');
  expect(prices.getPrettyPriceFromEur(10, 'SGD')).toBe('$15.39SGD');
  expect(prices.getPrettyPriceFromEur(12.5, 'ALL')).toBe('€12.50');
  expect(prices.getConvertedPrice(100, 'USD', 'EUR')).toBeCloseTo(89.7182);
  expect(prices.getConvertedPrice(12.5, 'ALL', 'USD')).toBe(12.5);
});

test('the rates of the day are asked for once, kept for a day, and told to those who show prices', async () => {
  answer.mockImplementation(() => Promise.resolve(Response.json({ base: 'EUR', rates: { ALL: 100 } })));
  const { CurrencyConverter } = await import('./currency-converter');
  const prices = await priceService();
  const redraw = vi.fn();
  CurrencyConverter.subscribe(redraw);
  // The first price starts the request without waiting for it, so it still uses the built-in
  // rates, which lack ALL.
  expect(prices.getPrettyPriceFromEur(12, 'ALL')).toBe('€12');
  await vi.waitFor(() => expect(redraw).toHaveBeenCalled());
  expect(prices.getPrettyPriceFromEur(12, 'ALL')).toBe('Lek1200');
  expect(answer).toHaveBeenCalledTimes(1);

  // As after a restart, flag and rates are back at their beginnings, but the stored rates are read
  // before the first conversion.
  vi.resetModules();
  expect((await priceService()).getPrettyPriceFromEur(12, 'ALL')).toBe('Lek1200');
  expect(answer).toHaveBeenCalledTimes(1);
  expect(storageCache.get('BASE')).toBe('EUR');
});

test('the price per person depends on who pays', async () => {
  const { getPricePerPerson } = await import('./price-per-person');
  const tour = {
    is_family_friendly: false,
    pricing: {
      searchable_price: { 1: 90, 2: 50, 4: 40 },
      advertised_price_origin: { amount: { value: 35, centValue: 3500 } },
    },
  };
  expect(getPricePerPerson(tour, 'EUR', 2, 2)).toBe('€40');
  expect(getPricePerPerson({ ...tour, is_family_friendly: true }, 'EUR', 2, 2)).toBe('€50');
  // Nine has no price of its own, so the advertised 35 counts: 35 * 0.9 = 31.5.
  expect(getPricePerPerson({ ...tour, experienceDiscount: { discount: 0.1 } }, 'EUR', 9)).toBe('€31.50');
});
