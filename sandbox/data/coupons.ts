/** By code: the part of the price that it takes off. */
export const COUPONS: Readonly<Record<string, number>> = { summer10: 0.1, welcome25: 0.25, onthehouse: 1 };
