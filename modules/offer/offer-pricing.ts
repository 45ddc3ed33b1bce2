import type { HostExperienceRecord } from 'core/records/host-experience';
import type { CustomTrip, OfferRequest } from 'core/records/offer';

interface PricingInput {
  /** Euros that the guest pays. */
  price: number;
  numberOfAdults: number;
  numberOfChildren: number;
  /** Children come along for free. */
  isFamilyFriendly: boolean;
  /** The platform's share in percent, by group size from "1" to "8". */
  custom_fee?: Record<string, number> | null;
  /** The same for every other group; null while nobody knows it. */
  td_fee: number | null;
  /** A fraction of 1. */
  experienceDiscount?: number | null;
  /** The price to which the discount has led. */
  experienceBasedDiscount?: number | null;
}

/** Who gets what of an offer's price, in euros and unrounded. What depends on an unknown fee is null. */
export interface OfferPricing {
  tdFee: number | null;
  tdFeePercentage: number | null;
  hostPrice: number | null;
  pricePP: number;
  kidsForFree: boolean;
}

/** Up to half a euro, there would be nothing to pay. */
export const LEAST_PRICE = 0.51;

/** Whole thousands in groups, with a mark between them that isn't the one before the cents. */
const GROUPED = /^[1-9]\d{0,2}([.,'’ ])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d{0,2})?$/;
/** A part of something, such as a third of a hundred, more likely than thousands. */
const UNCLEAR = /^\d{2,3}[.,]\d{3}$/;
const PLAIN = /^\d*[.,]?\d{0,2}$/;

/** An amount as people type it, with a point or a comma before the cents; NaN when it can't be told what was meant. */
export function readAmount(typed: string) {
  const text = typed.replace('€', '').replace(/\s/g, ' ').trim();
  const hasGroups = GROUPED.test(text);
  if (!/\d/.test(text) || UNCLEAR.test(text) || !(hasGroups || PLAIN.test(text))) return NaN;
  const [, whole = '', cents = ''] = /^(.*?)(?:[.,](\d{0,2}))?$/.exec(text)!;
  return Number(`${whole.replace(/\D/g, '')}.${cents}0`);
}

const LARGEST_GROUP = 8;
const CENT = 0.01;
/** Amounts are binary fractions: 180.01 - 180 comes out a little above a cent. */
const isWithinACent = (a: number, b: number) => Math.abs(a - b) < CENT + 1e-9;

export function computeOfferPricing(input: PricingInput): OfferPricing {
  const { numberOfAdults, numberOfChildren, isFamilyFriendly, custom_fee, td_fee, experienceBasedDiscount } = input;
  const price = input.price || 0;
  const payers = isFamilyFriendly ? numberOfAdults : numberOfAdults + numberOfChildren;
  const percentage = custom_fee?.[Math.min(payers, LARGEST_GROUP)] || td_fee;
  const isDiscounted = !!experienceBasedDiscount && isWithinACent(price, experienceBasedDiscount);
  const discount = (isDiscounted && input.experienceDiscount) || 0;
  const hostPrice = percentage === null ? null : (price * (1 + discount) * (100 - percentage)) / 100;
  return {
    tdFee: hostPrice === null ? null : price - hostPrice,
    tdFeePercentage: percentage,
    hostPrice,
    pricePP: payers > 0 ? price / payers : 0,
    kidsForFree: isFamilyFriendly && numberOfChildren > 0,
  };
}

/** What the guest has to pay so that the host receives an amount; null where no price would do. */
export function toGuestPrice(hostAmount: number, feePercentage: number | null) {
  if (feePercentage === null || feePercentage >= 100) return null;
  return ((hostAmount || 0) * (100 / (100 - feePercentage))).toFixed(2);
}

interface PricedOffer {
  offer: CustomTrip;
  request: OfferRequest;
  /** What it is based on, or what the guest had asked for. */
  experience?: HostExperienceRecord | null;
  fee: number | null;
}

/** Whether children come along for free: as in that experience, or else as it was asked for. */
export const isFreeForChildren = ({ request, experience }: Pick<PricedOffer, 'request' | 'experience'>) =>
  experience ? experience.details.attributes.notFamilyFriendly === false : !!request.isFamilyFriendly;

/** The pricing of an offer as it stands, or with another price. */
export function pricingOf({ offer, request, experience, fee }: PricedOffer, price = offer.price ?? 0) {
  const base = offer.experience_id ? experience : null;
  return computeOfferPricing({
    price,
    numberOfAdults: offer.number_of_adults ?? 0,
    numberOfChildren: offer.number_of_children ?? 0,
    isFamilyFriendly: isFreeForChildren({ request, experience }),
    custom_fee: base?.custom_fee,
    td_fee: fee,
    experienceDiscount: base?.discount,
    experienceBasedDiscount: base?.exp_based_price_discounted,
  });
}
