/*
 * Checks the lines of both bills, their order and their sums, on bookings that differ just in the
 * amounts a case passes in.
 */
import { expect, test } from 'vitest';
import { guestBill, hostBill } from './booking-bill';

const booking = ({ total = 100, promotion = 0, reduction = 0, credit = 0, cash = 0 } = {}) => ({
  price: { total: { value: total }, fee: 1.25, total_with_service_fee: { value: 132 } },
  experience_discount: { discount: promotion },
  payment: {
    host_cash_amount: cash,
    payment_to_host_amount: 80.1,
    host_transfer_amount_after_booking: 0,
    coupon_discount: reduction,
  },
  referral: { discount: credit },
});

test('a host reads what comes in which way, and who gets the rest', () => {
  expect(hostBill(booking({ cash: 60 }))).toEqual([
    [
      ['cash', 60],
      ['online', 20.1],
      ['received', 80.1],
    ],
    [
      ['fee', 20],
      ['totalPrice', 100],
    ],
  ]);
  // The promotion comes out of the fee: 110 × (1 − 1 / 1.25) is 22, and less 10 it is 12.
  expect(hostBill(booking({ total: 110, promotion: 10 }))[1]).toEqual([
    ['fee', 12],
    ['totalPrice', 110],
    ['websitePrice', 100],
    ['promotion', 10],
  ]);
});

// In the last case the coupon's 30 include the promotion's 10, which leaves 20: 5 of travel credit
// and 15 of discount. The website price of 90 less those 20 makes 70.
test.each([
  [{}, [['totalPrice', 132]]],
  // The coupon is nothing but the promotion that everybody gets.
  [{ promotion: 10.1, reduction: 10.1 }, [['totalPrice', 132]]],
  [
    { promotion: 10, reduction: 30, credit: 5 },
    [
      ['discount', 15],
      ['travelCredit', 5],
      ['yourPrice', 70],
    ],
  ],
])('a guest with %j reads what is taken off, and the sum', (given, bill) => {
  expect(guestBill(booking(given))).toEqual(bill);
});
