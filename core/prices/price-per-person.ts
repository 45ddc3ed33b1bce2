import type { Experience } from 'core/records/experience';
import { PriceService } from './price-service';
import { inWholeCents } from './whole-cents';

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
  return PriceService.getPrettyPriceFromEur(inWholeCents(price * (1 - (experienceDiscount?.discount ?? 0))), currency);
}
