import type { HostExperienceRecord, PostalAddress } from 'core/records/host-experience';
import type { Offer } from './market';

/** An experience as its host manages it. */
export function managedRecordOf({ experience, place }: Offer): HostExperienceRecord {
  const { attributes, title, description, photos, lists, pricing, experienceDiscount } = experience;
  const { lat, lon } = experience.address.location;
  const address: PostalAddress = {
    city: place.city,
    country: place.country,
    formatted_address: `${place.city}, ${place.country}`,
    components: { country: place.country, locality: place.city },
    geometry: { location: { lat, lon } },
  };
  return {
    id: experience.id,
    status: experience.wasPublishedIsStillApproved ? 'UNPUBLISHED' : 'PUBLISHED',
    is_originals: experience.is_originals,
    address,
    discount: experienceDiscount?.discount,
    details: {
      title,
      description,
      photos,
      experienceType: experience.experienceType,
      lists: { included: lists.included, notIncluded: lists.notIncluded },
      attributes: {
        meetOption: attributes.meetOption,
        meetingPoint: attributes.meetingPoint,
        exactSpot: attributes.meetingPoint,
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
