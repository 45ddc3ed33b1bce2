import { getPricePerPerson } from 'core/prices/price-per-person';
import { PriceService } from 'core/prices/price-service';
import type { Experience } from 'core/records/experience';
import { useCurrency } from 'modules/currency/use-currency';

/** The party that a price is for. */
export interface Party {
  nrOfAdults?: number;
  nrOfChildren?: number;
}

interface Question extends Party {
  /** The price that advertisements name, whatever the party. */
  useAdvertisedPrice?: boolean;
}

/** What each guest pays, "€44", in the currency that the guest reads. */
export function usePricePerPerson(
  experience: Pick<Experience, 'is_family_friendly' | 'pricing' | 'experienceDiscount'>,
  { nrOfAdults = 0, nrOfChildren = 0, useAdvertisedPrice }: Question,
) {
  const { currency } = useCurrency().state;
  if (!useAdvertisedPrice) return getPricePerPerson(experience, currency, nrOfAdults, nrOfChildren);
  const { centValue = 0 } = experience.pricing.advertised_price_origin?.amount ?? {};
  return PriceService.getPrettyPriceFromEur(centValue / 100, currency);
}
