import { getCurrencyRates } from 'core/api/currency';
import { storageCache } from 'core/browser/storage-cache';

type Rates = Readonly<Record<string, number>>;

/** What a euro was worth when this version was made: good until there are newer ones. */
const DEFAULT_RATES: Rates = {
  AED: 4,
  AUD: 1.5500389,
  CAD: 1.505491,
  DKK: 7.44645,
  EUR: 1,
  GBP: 0.76129035,
  HKD: 9.327402,
  IDR: 15210.4403934,
  ILS: 4.14689,
  ISK: 125.289815,
  INR: 75.18001922,
  KHR: 4516.4248157,
  LKR: 164.01298622,
  MYR: 4.57081952,
  NOK: 9.862769,
  NPR: 120.39820349,
  PHP: 52.13898629,
  RUB: 68.645071,
  SEK: 9.850337,
  SGD: 1.53855294,
  THB: 39.77282201,
  USD: 1.11460105,
  VND: 24884.5459082,
  ZAR: 14.694569,
};
const A_DAY = 1440;

const listeners = new Set<() => void>();
let isSetUp = false;

/** Converts by the exchange rates of the day. */
export const CurrencyConverter = {
  /** The currency that the rates are counted against. */
  base: 'EUR',
  rates: DEFAULT_RATES,

  /** Undefined for a currency whose worth isn't known. */
  rateOf(code: string) {
    const rate = code === this.base ? 1 : this.rates[code];
    return rate && rate > 0 ? rate : undefined;
  },

  canConvert({ from, to }: { from: string; to: string }) {
    return from === to || (this.rateOf(from) !== undefined && this.rateOf(to) !== undefined);
  },

  /** An amount that can't be converted stays as it is. */
  convert(amount: number, { from, to }: { from: string; to: string }) {
    return from !== to && this.canConvert({ from, to }) ? (amount * this.rateOf(to)!) / this.rateOf(from)! : amount;
  },

  /** Calls back whenever there are other rates. */
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /** Looks for newer rates, once in a run: on the device first, where they are good for a day. */
  async setUp() {
    if (isSetUp) return;
    isSetUp = true;
    const stored = storageCache.get<Rates>('RATES');
    if (stored) {
      this.rates = stored;
      this.base = storageCache.get<string>('BASE') ?? 'EUR';
      return;
    }
    try {
      const { base, rates } = await getCurrencyRates();
      if (!base || !rates) return;
      Object.assign(this, { base, rates });
      storageCache.set('RATES', rates, A_DAY);
      storageCache.set('BASE', base, A_DAY);
      for (const listener of listeners) listener();
    } catch {
      // The earlier rates serve until the next start.
    }
  },
};
