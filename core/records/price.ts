/** Euros. Search hits are read by `centValue`, pages by `value`; both are always there. */
export interface Amount {
  value: number;
  centValue: number;
}

export interface Pricing {
  /** From group size to the price per person in euros, smallest group first. */
  searchable_price: Record<string, number>;
  /** The "from" price per person. */
  advertised_price_origin: { amount: Amount };
}
