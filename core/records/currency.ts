export interface CurrencyRates {
  base: 'EUR';
  /** What one euro is worth, by currency code. */
  rates: Record<string, number>;
}
