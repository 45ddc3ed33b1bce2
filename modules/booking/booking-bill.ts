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

/** Differences of euros are no longer exact: 86.24 - 60 is 26.239999999999995. */
const cents = (euros: number) => Math.round(euros * 100) / 100;

const promotionOf = ({ experience_discount }: Billed) => experience_discount?.discount || 0;

/** What a booking earns its host, and then how its price is shared. */
export function hostBill(booking: Billed): readonly (readonly BillLine[])[] {
  const { price, payment } = booking;
  const promotion = promotionOf(booking);
  const total = price.total.value;
  const shares: BillLine[] = [
    ['fee', cents(total * (1 - 1 / price.fee) - promotion)],
    ['totalPrice', total],
  ];
  if (promotion) shares.push(['websitePrice', cents(total - promotion)], ['promotion', promotion]);
  return [
    [
      ['cash', payment.host_cash_amount],
      ['online', cents(payment.payment_to_host_amount - payment.host_cash_amount)],
      ['received', payment.payment_to_host_amount],
    ],
    shares,
  ];
}

/** What a booking cost its guest. The last line is the sum. */
export function guestBill(booking: Billed): readonly BillLine[] {
  const { price, payment } = booking;
  const websitePrice = cents(price.total.value - promotionOf(booking));
  const reduction = payment.coupon_discount ? cents(payment.coupon_discount - promotionOf(booking)) : 0;
  const travelCredit = booking.referral?.discount || 0;
  const discount = cents(reduction - travelCredit);
  const lines: BillLine[] = [];
  if (discount > 0) lines.push(['discount', discount]);
  if (travelCredit > 0) lines.push(['travelCredit', travelCredit]);
  const isReduced = reduction !== 0 && websitePrice !== 0;
  lines.push(isReduced ? ['yourPrice', cents(websitePrice - reduction)] : ['totalPrice', price.total_with_service_fee.value]);
  return lines;
}
