/*
 * Works out what a group pays for a trip and how much of that is left for the host to collect in
 * cash. priceOf takes the number of payers from groupOf and the price of each from pricePerPerson,
 * then applies the discount, the fee and the coupons in that order. An offer's price already
 * stands for the whole group, so it gets neither discount nor added fee.
 */
import type { TripGroup, TripPrice } from 'core/records/trip';
import { COUPONS } from '../data/coupons';
import { findOffer } from '../market/market';
import type { StoredTrip } from './stored-trip';

type Priced = Pick<StoredTrip, 'experienceId' | 'adults' | 'children' | 'coupons' | 'offer' | 'cash'>;

/** The part of the group price that comes on top for the platform's service. The price of an offer has it in it. */
const SERVICE_FEE = 0.1;
export const cents = (euros: number) => Math.round(euros * 100) / 100;

export function groupOf({ experienceId, adults, children, offer }: Priced): TripGroup {
  // The offer's own word comes before the experience's. Two adults with three children are two
  // payers when this is true, and five when it isn't.
  const isFamilyFriendly = offer?.isFamilyFriendly ?? findOffer(experienceId ?? '')?.experience.is_family_friendly ?? false;
  return {
    number_of_adults: adults,
    number_of_children: children,
    number_of_guest: isFamilyFriendly ? adults : adults + children,
    numberOfGuestsIncludingChildren: adults + children,
    isFamilyFriendly,
  };
}

/** What each paying guest pays: by the offer, or by the size of the group. */
function pricePerPerson({ experienceId, offer }: Priced, payers: number) {
  // Stays unrounded, because priceOf multiplies it by the payers again: 100 for three has to come
  // back as 100, not 99.99.
  if (offer) return (offer.price ?? 0) / payers;
  // Without an offer the trip must have an experience that can be found, or this throws.
  const { pricing } = findOffer(experienceId ?? '')!.experience;
  return pricing.searchable_price[payers] ?? pricing.advertised_price_origin.amount.value;
}

export function priceOf(trip: Priced): TripPrice {
  const payers = groupOf(trip).number_of_guest;
  const perPerson = pricePerPerson(trip, payers);
  const discount = trip.offer ? 0 : (findOffer(trip.experienceId ?? '')?.experience.experienceDiscount?.discount ?? 0);
  const discounted = cents(perPerson * payers * (1 - discount));
  const fee = trip.offer ? 0 : cents(discounted * SERVICE_FEE);
  const total = cents(discounted + fee);
  const coupons = trip.coupons.reduce((sum, code) => sum + (COUPONS.get(code) ?? 0), 0);
  // Coupons are shares of the total and add up, but never take off more than the total. Two payers
  // at 50 with a discount of 0.1 come to 90, the fee makes it 99, and a coupon of 0.1 takes off
  // 9.90, which leaves 89.10.
  const regular_coupon_discount = Math.min(total, cents(coupons * total));
  const your_price = cents(total - regular_coupon_discount);
  const host_cash_amount = Math.min(trip.cash ?? 0, your_price);
  return {
    price_pp: cents(perPerson),
    total_price: cents(perPerson * payers),
    discounts_details: {
      is_experience_discounted: discount > 0,
      experience_discounted_price_pp: cents(perPerson * (1 - discount)),
      experience_discounted_total_price: discounted,
      referral_discount: 0,
      regular_coupon_discount,
    },
    price: { total_with_service_fee: { value: total }, service_fee_amount: { value: fee } },
    your_price,
    ...(trip.coupons.length > 0 && { coupon_code: trip.coupons.join(',') }),
    required_payment: cents(your_price - host_cash_amount),
    host_cash_amount,
  };
}
