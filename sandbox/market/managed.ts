/*
 * Reshapes an offer of the market into the record its host works with. Most fields are taken over
 * from the experience as they are; the address, the status and the discounted price are worked out
 * here. The address is built once and appears both at the top and within the details. Optional
 * parts are spread in conditionally, so that their keys are absent rather than undefined.
 */
import type { HostExperienceRecord, PostalAddress } from 'core/records/host-experience';
import { hash } from '../media/pen';
import type { Offer } from './market';
import { pricePerPerson } from './prices';

/** "Piazza San Cosimato", where a meeting point ends with such a name. */
const STREET = /(?<= )\p{Lu}[\p{L}'’-]*(?: (?:\p{Lu}|d[aeio]s?\b|del|della|delle|dei|la|le|l'|du|des|van)[\p{L}'’-]*)+$/u;

/**
 * The street is the capitalised name that ends the meeting point, and the postal code is derived
 * from it, so there are both or neither. Without them the formatted address is only city and
 * country.
 */
function addressOf({ experience, place }: Offer): PostalAddress {
  const { city, country } = place;
  const { lat, lon } = experience.address.location;
  const [street] = STREET.exec(experience.attributes.meetingPoint ?? '') ?? [];
  // A remainder from 0 to 79,999 on top of 10,000 keeps the code at five digits: 2,345 gives
  // 12345.
  const postal_code = street && String(10_000 + (hash(street) % 80_000));
  return {
    city,
    ...(street && { street }),
    country,
    formatted_address: street ? `${street}, ${postal_code} ${city}, ${country}` : `${city}, ${country}`,
    components: { country, locality: city, ...(postal_code && { postal_code }) },
    geometry: { location: { lat, lon } },
  };
}

/** Of tours that many hosts share, the platform takes less the more people come. */
const SHARED_TOUR_FEE = { 1: 20, 2: 20, 3: 20, 4: 18, 5: 18, 6: 18, 7: 15, 8: 15 };
/**
 * The discounted price is for this whole party, not for each guest: at 22.5 a person it is 45.
 */
const USUAL_PARTY = 2;

/** An experience as its host manages it. */
export function managedRecordOf(offer: Offer): HostExperienceRecord {
  // When wasPublishedIsStillApproved is true the status is UNPUBLISHED, in line with the market,
  // which drops such an offer once its host has changed it.
  const { experience } = offer;
  const { attributes, title, description, photos, lists, pricing, experienceDiscount } = experience;
  const address = addressOf(offer);
  return {
    id: experience.id,
    status: experience.wasPublishedIsStillApproved ? 'UNPUBLISHED' : 'PUBLISHED',
    is_originals: experience.is_originals,
    address,
    ...(experience.is_originals && { custom_fee: SHARED_TOUR_FEE }),
    ...(experienceDiscount && {
      discount: experienceDiscount.discount,
      exp_based_price_discounted: Number((pricePerPerson(experience, USUAL_PARTY) * USUAL_PARTY).toFixed(2)),
    }),
    details: {
      title,
      description,
      photos,
      experienceType: experience.experienceType,
      lists: { included: lists.included, notIncluded: lists.notIncluded },
      attributes: {
        meetOption: attributes.meetOption,
        meetingPoint: attributes.meetingPoint,
        duration: attributes.duration,
        duration_days: attributes.duration_days,
        duration_minutes: attributes.duration_minutes,
        notFamilyFriendly: !experience.is_family_friendly,
      },
      meetingPoint: attributes.meetingPoint,
      address,
      pricing: { searchable_price: pricing.searchable_price },
    },
  };
}
