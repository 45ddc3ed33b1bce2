import { managedRecordOf } from '../market/managed';
import { findOffer } from '../market/market';
import { cents, groupOf, priceOf } from './price';
import { isOnline, type StoredTrip } from './stored-trip';

/** The platform's share in percent, where an experience has none of its own. */
export const usualFee = (online: unknown) => (online ? 15 : 20);

const LARGEST_GROUP = 8;
/** Amounts are binary fractions: 180.01 - 180 comes out a little above. */
const CENT = 0.01 + 1e-9;

/** What the host gets of a trip's price, in euros. Discounts are the platform's affair. */
export function hostShareOf(trip: StoredTrip) {
  const offer = findOffer(trip.experienceId ?? '');
  const record = offer && managedRecordOf(offer);
  const price = priceOf(trip).total_price;
  const { discount = 0, exp_based_price_discounted: discounted = NaN } = record ?? {};
  const full = trip.offer && Math.abs(price - discounted) <= CENT ? price * (1 + discount) : price;
  const group = Math.min(groupOf(trip).number_of_guest, LARGEST_GROUP);
  const fee = record?.custom_fee?.[group] ?? usualFee(isOnline(trip));
  return cents((full * (100 - fee)) / 100);
}
