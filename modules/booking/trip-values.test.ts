import { expect, test } from 'vitest';
import { exampleTrip } from './example-trip';
import { getRetry } from './checkout/retry-target';
import { getCouponCodes, getShownPrice, isCompletelyFree, needsOnlinePayment } from './trip-values';
import { agentsAddress } from './checkout/use-trip-watch';

const discounts = (changes: object) => ({ discounts_details: { ...exampleTrip().discounts_details, ...changes } });

test('prices follow the discount of the experience, coupons stay with those who know them, and small change is nothing', () => {
  const discounted = exampleTrip(
    discounts({ is_experience_discounted: true, experience_discounted_price_pp: 30, experience_discounted_total_price: 90 }),
  );
  expect(getShownPrice(discounted)).toEqual({ total: 90, perPerson: 30 });
  expect(getShownPrice(exampleTrip())).toEqual({ total: 105, perPerson: 35 });
  expect(getCouponCodes({ coupon_code: 'summer10, x-Contribution-1' })).toEqual(['summer10']);
  expect([0.5, 0.51].map((required_payment) => needsOnlinePayment({ required_payment }))).toEqual([false, true]);
  expect(isCompletelyFree(exampleTrip(discounts({ regular_coupon_discount: 75 })))).toBe(false);
  expect(isCompletelyFree(exampleTrip(discounts({ regular_coupon_discount: 100, referral_discount: 5 })))).toBe(true);
});

test.each([
  ['refused by the provider', exampleTrip(), 'No', `/booking/${exampleTrip().id}/`],
  ['an offer', exampleTrip({ status: 'PROPOSAL' }), null, `/messages/${exampleTrip().host_id}/chat/`],
  ['run out', exampleTrip({ status: 'TIMEDOUT' }), null, '/experience/5168d97d/?adults=2&children=1&date=2027-01-20'],
  [
    'an offer without an experience, withdrawn',
    exampleTrip({ status: 'DELETED', experience_id: '' }),
    null,
    `/messages/${exampleTrip().host_id}/chat/`,
  ],
  ['unknown', undefined, null, '/s/'],
])('a checkout that ended as %s leads on', (_end, trip, message, to) =>
  expect(getRetry(exampleTrip().id, trip, message).to).toBe(to),
);

test('agents take their booking along, with as many people as pay', () => {
  const persons = (isFamilyFriendly: boolean) =>
    new URLSearchParams(agentsAddress(exampleTrip({ isFamilyFriendly })).split('?')[1]).get('persons');
  expect([persons(true), persons(false)]).toEqual(['2', '3']);
});
