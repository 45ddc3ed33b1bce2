import type { Amount, Pricing } from 'core/records/price';

export const amountOf = (euros: number): Amount => ({ value: euros, centValue: Math.round(euros * 100) });

/** What each guest of a pair pays times this is what each guest of a larger or smaller group pays. */
const SHARES = [1.72, 1, 0.81, 0.7, 0.64, 0.6, 0.575, 0.555];

/** The price per person for every group up to the largest: the more, the cheaper, but for what each of them costs the host. */
export function pricingOf(pricePerPair: number, maxPeople: number, expenses = 0): Pricing {
  const prices = Array.from({ length: maxPeople }, (_, i) =>
    Math.max(4, Math.round(pricePerPair * (SHARES[i] ?? 0.54) + expenses)),
  );
  return {
    searchable_price: Object.fromEntries(prices.map((price, i) => [i + 1, price])),
    advertised_price_origin: { amount: amountOf(prices.at(-1)!) },
  };
}

/** What each of that many guests pays, discount included. */
export function pricePerPerson(
  { pricing, experienceDiscount }: { pricing: Pricing; experienceDiscount?: { discount: number } },
  guests?: number,
) {
  const price = pricing.searchable_price[guests ?? ''] ?? pricing.advertised_price_origin.amount.value;
  return price * (1 - (experienceDiscount?.discount ?? 0));
}
