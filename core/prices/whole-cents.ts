/** Euros in whole cents. Sums of binary fractions aren't exact: 86.24 - 60 is 26.239999999999995, and 90 * 0.7 less than 63. */
export const inWholeCents = (euros: number) => Math.round(euros * 100) / 100;
