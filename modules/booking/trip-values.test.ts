/*
 * Checks the rules for prices, coupons and small amounts against an example trip.
 */
import { expect, test } from 'vitest';
import { exampleTrip } from './example-trip';
import { getCouponCodes, getShownPrice, isCompletelyFree, needsOnlinePayment } from './trip-values';

/**
 * Merges the changes into the example's discounts, so a test names only the fields it is about.
 */
const discounts = (changes: object) => ({ discounts_details: { ...exampleTrip().discounts_details, ...changes } });

test('prices follow the discount of the experience, coupons stay with those who know them, and small change is nothing', () => {
  const discounted = exampleTrip(
    discounts({ is_experience_discounted: true, experience_discounted_price_pp: 30, experience_discounted_total_price: 90 }),
  );
  expect(getShownPrice(discounted)).toEqual({ total: 90, perPerson: 30 });
  expect(getShownPrice(exampleTrip())).toEqual({ total: 105, perPerson: 35 });
  // The second code goes because it contains "contribution", in whatever case.
  expect(getCouponCodes({ coupon_code: 'summer10, x-Contribution-1' })).toEqual(['summer10']);
  // The limit of 0.5 is itself still nothing to pay.
  expect([0.5, 0.51].map((required_payment) => needsOnlinePayment({ required_payment }))).toEqual([false, true]);
  expect([0.5, 10].map((your_price) => isCompletelyFree({ your_price }))).toEqual([true, false]);
});
