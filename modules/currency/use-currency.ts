import { createContext, use } from 'react';
import { storageCache } from 'core/browser/storage-cache';

const KEY = 'CURRENCY';
const A_MONTH = 30 * 24 * 60;

/** The currency in which a guest reads prices. */
export interface CurrencyChoice {
  state: { currency: string };
  actions: { setCurrency(code: string): void };
}

/** What this device chose last, or the euro. */
export const START_CURRENCY = storageCache.get<string>(KEY) ?? 'EUR';

export function rememberCurrency(code: string) {
  console.log(`settings currency to ${code}`);
  storageCache.set(KEY, code, A_MONTH);
}

export const CurrencyContext = createContext<CurrencyChoice>({
  state: { currency: START_CURRENCY },
  actions: { setCurrency: rememberCurrency },
});

/** The chosen currency. Views that read it are drawn again when the exchange rates change, too. */
export const useCurrency = () => use(CurrencyContext);
