import { useState, useSyncExternalStore, type ReactNode } from 'react';
import { CurrencyConverter } from 'core/prices/currency-converter';
import { CurrencyContext, rememberCurrency, START_CURRENCY } from '../use-currency';

/** Stands once around all views, which read the choice by `useCurrency`. */
export function CurrencyProvider({ children }: { children: ReactNode }) {
  const [currency, choose] = useState(START_CURRENCY);
  // Draws this view again, and with its new value everybody who shows prices.
  useSyncExternalStore(CurrencyConverter.subscribe, () => CurrencyConverter.rates);
  const setCurrency = (code: string) => {
    choose(code);
    rememberCurrency(code);
  };
  return <CurrencyContext value={{ state: { currency }, actions: { setCurrency } }}>{children}</CurrencyContext>;
}
