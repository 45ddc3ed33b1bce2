import type { Experience } from 'core/records/experience';
import { PriceService } from './price-service';

type Priced = Pick<Experience, 'is_family_friendly' | 'pricing' | 'experienceDiscount'>;

/** What each paying guest of a group pays, as text. Children join family-friendly experiences for free. */
export function getPricePerPerson(
  { is_family_friendly, pricing, experienceDiscount }: Priced,
  currency: string,
  adults: number,
  children = 0,
) {
  const payers = is_family_friendly ? adults : adults + children;
  const price = pricing.searchable_price[payers] ?? pricing.advertised_price_origin.amount.value;
  // In whole cents, as the backend counts: 90 * 0.7 is a little less than 63.
  const cents = Math.round(price * (1 - (experienceDiscount?.discount ?? 0)) * 100);
  return PriceService.getPrettyPriceFromEur(cents / 100, currency);
}
