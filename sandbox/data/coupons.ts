/** By code: the part of the price that it takes off. */
export const COUPONS: ReadonlyMap<string, number> = new Map([
  ['summer10', 0.1],
  ['welcome25', 0.25],
  ['onthehouse', 1],
]);
