/*
 * Pins down the arithmetic between what a guest pays and what a host receives, in both directions,
 * and the reading of typed amounts. The splits vary one base case of 200 euros for four people, so
 * each row differs only in what its name tells.
 */
import { expect, test } from 'vitest';
import { computeOfferPricing, readAmount, toGuestPrice } from './offer-pricing';

const four = { price: 200, numberOfAdults: 3, numberOfChildren: 1, isFamilyFriendly: false, td_fee: 25 };
/**
 * 200 less a tenth is 180. The fee is taken from the price before the discount: 180 * 1.1 * 0.8
 * leaves the host 158.4.
 */
const discounted = { ...four, price: 180, td_fee: 20, experienceDiscount: 0.1, experienceBasedDiscount: 180 };

// Free children leave three payers, for whom there is no custom fee, so 25 percent applies. Ten
// payers look under 8, where 0 counts as no fee.
test.each<[string, Parameters<typeof computeOfferPricing>[0], object]>([
  [
    'a fee for the group’s size',
    { ...four, custom_fee: { 4: 20 } },
    { tdFee: 40, hostPrice: 160, pricePP: 50, kidsForFree: false },
  ],
  [
    'children who pay nothing',
    { ...four, custom_fee: { 4: 20 }, isFamilyFriendly: true },
    { tdFee: 50, hostPrice: 150, pricePP: 200 / 3, kidsForFree: true },
  ],
  [
    'more than eight, and a fee of none',
    { ...four, numberOfAdults: 9, custom_fee: { 8: 0 } },
    { tdFeePercentage: 25, pricePP: 20 },
  ],
  [
    'the discounted price of the experience',
    discounted,
    { tdFee: expect.closeTo(21.6), hostPrice: expect.closeTo(158.4), pricePP: 45 },
  ],
  ['a cent beside it', { ...discounted, price: 180.01 }, { hostPrice: expect.closeTo(158.41) }],
  [
    'two cents beside it, which nobody has reduced',
    { ...discounted, price: 180.02 },
    { tdFee: expect.closeTo(36), hostPrice: expect.closeTo(144.02) },
  ],
  ['nobody who pays', { ...four, numberOfAdults: 0, isFamilyFriendly: true }, { pricePP: 0 }],
  ['a fee that nobody knows yet', { ...four, td_fee: null }, { tdFee: null, hostPrice: null, pricePP: 50 }],
])('splits a price with %s', (_name, input, split) => expect(computeOfferPricing(input)).toMatchObject(split));

test.each([
  [160, 20, '200.00'],
  [100, 17, '120.48'],
  [NaN, 20, '0.00'],
  [100, 100, null],
  [100, null, null],
])('for a host to receive %d after %s %%, a guest pays %s', (amount, fee, price) =>
  expect(toGuestPrice(amount, fee)).toBe(price),
);

// Spaces part the samples of a row, so the amount with a space inside is checked on its own.
test.each([
  ['12,5 12.5 12,50 €12.50', 12.5],
  ['1234,5 1.234,50 1,234.5 1’234.50', 1234.5],
  ['1.234 1,234 1234 1234,', 1234],
  ['0,3 .3 0.30', 0.3],
  ['1.234.567,8', 1234567.8],
  ['12,5,5 1.23.4 12,345,6 1,2345 0.125 33.333 twelve -5 1e3 . €', NaN],
])('%s are read as %d', (typed, amount) => {
  // The text stands beside its amount so that a failure shows which sample it was.
  for (const text of typed.split(' ')) expect([text, readAmount(text)]).toEqual([text, amount]);
  expect(readAmount('')).toBeNaN();
  expect(readAmount('1 234,50')).toBe(1234.5);
});
