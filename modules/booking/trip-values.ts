import type { Booking } from 'core/records/booking';
import type { Trip, TripPreview } from 'core/records/trip';

/** Both the number of a booking, as people see it, and the short id of an experience. */
export const shortIdOf = (id = '') => id.split('-')[0]!;

/** Up to half a euro, there is nothing to pay. */
const isAnAmount = (euros: number) => euros > 0.5;

export const needsOnlinePayment = ({ required_payment }: Pick<TripPreview, 'required_payment'>) => isAnAmount(required_payment);
export const hasCashPayment = ({ host_cash_amount }: Pick<TripPreview, 'host_cash_amount'>) => isAnAmount(host_cash_amount);

/** As the button names it that pays. */
export const amountToPay = ({ required_payment }: Pick<TripPreview, 'required_payment'>) => `€${required_payment.toFixed(2)}`;

/** What the group and each of its guests pay without the service fee, after the experience's own discount. */
export function getShownPrice({ total_price, price_pp, discounts_details: discounts }: TripPreview) {
  return discounts.is_experience_discounted
    ? { total: discounts.experience_discounted_total_price, perPerson: discounts.experience_discounted_price_pp }
    : { total: total_price, perPerson: price_pp };
}

/** Nothing is left to pay, neither online nor in cash. */
export const isCompletelyFree = ({ your_price }: Pick<TripPreview, 'your_price'>) => !isAnAmount(your_price);

/** The coupons that the guest knows of. */
export const getCouponCodes = ({ coupon_code }: Pick<TripPreview, 'coupon_code'>) =>
  (coupon_code?.split(',') ?? []).map((code) => code.trim()).filter((code) => code && !/contribution/i.test(code));

export const isInstantlyConfirmed = (trip: Pick<TripPreview, 'experience_attributes' | 'experience_has_instant_confirmation'>) =>
  String(trip.experience_attributes?.instantConfirmation) === 'true' || trip.experience_has_instant_confirmation;

/** A video call. The link to it tells that, too, where the backend leaves the attributes out. */
export const isOnline = ({ trip_details }: { trip_details?: Partial<Booking['trip_details']> }) =>
  !!(trip_details?.attributes?.isOnline || trip_details?.onlineVideoLink);

/** Made by a host for this guest, who can't change its group. */
export const isOffer = ({ source_type }: Pick<TripPreview, 'source_type'>) => !!source_type?.endsWith('PO');

/** A preview of a booking has no id yet. */
export const isStored = (trip: Trip | TripPreview): trip is Trip => 'id' in trip;
