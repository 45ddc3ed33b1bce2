/*
 * Turns the amounts of a booking into named lines, one bill for its host and one for its guest.
 * Both take the promotion off the total to get the website price. Differences go through
 * `inWholeCents`, since 80.1 − 60 would otherwise read 20.099999999999994.
 */
import { inWholeCents } from 'core/prices/whole-cents';
import type { Booking } from 'core/records/booking';

type Billed = Pick<Booking, 'price' | 'experience_discount' | 'payment' | 'referral'>;

/** A line of a bill: what it is for, and euros. */
export type BillLine = readonly [
  name:
    | 'cash'
    | 'online'
    | 'received'
    | 'fee'
    | 'totalPrice'
    | 'websitePrice'
    | 'promotion'
    | 'discount'
    | 'travelCredit'
    | 'yourPrice',
  euros: number,
];

const promotionOf = ({ experience_discount }: Billed) => experience_discount?.discount || 0;

/** What a booking earns its host, and then how its price is shared. */
export function hostBill(booking: Billed): readonly (readonly BillLine[])[] {
  const { price, payment } = booking;
  const promotion = promotionOf(booking);
  const total = price.total.value;
  // `fee` is a factor on the host's share: at 1.25, a total of 100 holds 80 for the host and 20 of
  // fee, from which a promotion is then taken.
  const shares: BillLine[] = [
    ['fee', inWholeCents(total * (1 - 1 / price.fee) - promotion)],
    ['totalPrice', total],
  ];
  if (promotion) shares.push(['websitePrice', inWholeCents(total - promotion)], ['promotion', promotion]);
  return [
    [
      ['cash', payment.host_cash_amount],
      ['online', inWholeCents(payment.payment_to_host_amount - payment.host_cash_amount)],
      ['received', payment.payment_to_host_amount],
    ],
    shares,
  ];
}

/** What a booking cost its guest. The last line is the sum. */
export function guestBill(booking: Billed): readonly BillLine[] {
  const { price, payment } = booking;
  const websitePrice = inWholeCents(price.total.value - promotionOf(booking));
  // The coupon amount includes the promotion, which `websitePrice` has already lost; counting it
  // again would take it off twice.
  const reduction = payment.coupon_discount ? inWholeCents(payment.coupon_discount - promotionOf(booking)) : 0;
  const travelCredit = booking.referral?.discount || 0;
  const discount = inWholeCents(reduction - travelCredit);
  const lines: BillLine[] = [];
  if (discount > 0) lines.push(['discount', discount]);
  if (travelCredit > 0) lines.push(['travelCredit', travelCredit]);
  // Without a reduction of the guest's own, the sum is the backend's total with the service fee.
  const isReduced = reduction !== 0 && websitePrice !== 0;
  lines.push(
    isReduced ? ['yourPrice', inWholeCents(websitePrice - reduction)] : ['totalPrice', price.total_with_service_fee.value],
  );
  return lines;
}
