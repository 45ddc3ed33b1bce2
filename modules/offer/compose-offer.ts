import { withChangedFields } from 'core/queries/with-changed-fields';
import type { OfferedBooking } from 'core/records/booking';
import type { HostExperienceRecord, PostalAddress } from 'core/records/host-experience';
import type { CustomTrip, OfferAddress, OfferRequest, TripDetails } from 'core/records/offer';
import type { LocalDateTime, TripGroup } from 'core/records/trip';
import { toDateString } from 'core/time/days';

const NO_ADDRESS: OfferAddress = {
  city: null,
  components: { country: null, locality: null, postal_code: null },
  country: null,
  formatted_address: null,
  location: { lat: 0, lon: 0 },
  street: null,
};
const ONLINE_ADDRESS: OfferAddress = {
  city: 'Online',
  components: { country: 'Online', locality: '', postal_code: '', street_number: '' },
  country: 'Online',
  formatted_address: 'Online',
  location: { lat: 0, lon: 0 },
  street: '',
};
const NO_DETAILS: TripDetails = {
  description: '',
  exactSpot: null,
  included: [],
  meetOption: null,
  meeting_point: null,
  notIncluded: [],
  public_meeting_point: null,
  title: '',
  tripDuration: { days: 0, hours: 3, minutes: 0 },
};

/** What every offer begins with. */
export const EMPTY_OFFER: CustomTrip = {
  address: NO_ADDRESS,
  date: null,
  time: null,
  trip_date: null,
  experience_id: null,
  guest_id: null,
  host_id: null,
  number_of_adults: null,
  number_of_children: null,
  number_of_guest: null,
  price: null,
  status: 'PROPOSAL',
  trip_details: NO_DETAILS,
  user_request_id: null,
};

/** Offers are made in whole cents. */
export const toPrice = (price: number | string | null | undefined) => Number(Number(price ?? 0).toFixed(2)) || 0;
const toWhole = (value: string | number | undefined) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? null : number;
};
const startOf = (start: LocalDateTime) => ({ date: start.slice(0, 10), time: start.slice(11, 16) });

/** A stored place in the form in which offers are sent. */
function toOfferAddress(source?: { address?: PostalAddress; details?: { address?: PostalAddress } }): OfferAddress {
  const { city, components, country, formatted_address, geometry, street }: Partial<PostalAddress> =
    source?.details?.address ?? source?.address ?? {};
  return {
    city: city ?? components?.locality ?? '',
    components: {
      country: components?.country ?? '',
      locality: components?.locality ?? '',
      postal_code: components?.postal_code ?? '',
      street_number: components?.street_number ?? '',
    },
    country: country ?? '',
    formatted_address: formatted_address ?? '',
    location: { lat: geometry?.location?.lat ?? 0, lon: geometry?.location?.lon ?? 0 },
    street: street ?? formatted_address ?? '',
  };
}

/** Stands in for the request of a guest who has sent none: four people, tomorrow at noon. */
export function createDefaultRequest(guestId: string): OfferRequest {
  const tomorrow = new Date();
  tomorrow.setDate(tomorrow.getDate() + 1);
  return {
    from: guestId,
    parameters: { requestDate: `${toDateString(tomorrow)}T12:00`, requestPeople: 4, requestChildren: 0 },
  };
}

/** The offer that answers a request, as far as the request says. */
export function offerFromRequest(request: OfferRequest): CustomTrip {
  const { parameters, experience } = request;
  const { requestDate, requestPeople, requestChildren } = parameters;
  return {
    ...EMPTY_OFFER,
    ...startOf(requestDate),
    trip_date: requestDate.slice(0, 16),
    address: toOfferAddress(experience),
    experience_id: request.experience_id ?? null,
    guest_id: request.from,
    host_id: request.to ?? null,
    number_of_adults: requestPeople - requestChildren,
    number_of_children: requestChildren,
    number_of_guest: requestPeople,
    price: toPrice(request.exp_based_price),
    trip_details: {
      ...NO_DETAILS,
      title: experience?.title ?? '',
      description: experience?.description ?? '',
      included: experience?.lists?.included ?? [],
      notIncluded: experience?.lists?.notIncluded ?? [],
      duration: toWhole(request.duration) ?? 3,
    },
    user_request_id: request.id ?? null,
    isFamilyFriendly: parameters.account?.isFamilyFriendly ?? experience?.isFamilyFriendly ?? false,
  };
}

/** A stored offer, with what its booking alone tells. */
export type SentOffer = OfferedBooking & Partial<Pick<TripGroup, 'isFamilyFriendly'>>;

/** The request that a stored offer would answer. */
export const requestFromBooking = (tripId: string, booking: SentOffer): OfferRequest => ({
  trip_id: tripId,
  trip_status: booking.status,
  from: booking.guest_id,
  to: booking.host_id,
  parameters: {
    requestDate: booking.trip_date,
    requestPeople: booking.number_of_guest,
    requestChildren: booking.number_of_children,
  },
  experience_id: booking.experience_id,
  exp_based_price: booking.total_price,
  isFamilyFriendly: booking.isFamilyFriendly,
  isOnline: !!booking.trip_details.attributes?.isOnline,
  tdFee: booking.price.feePercentage,
});

/** It has been answered already, or the guest has taken its offer. */
export const isClosed = (request: OfferRequest | null | undefined) => !!request?.trip_id && request.trip_status !== 'PROPOSAL';

/** What an offer can't do without, and whether it lacks that. */
export const missingIn = ({ price, trip_details }: CustomTrip) => ({
  title: !trip_details.title,
  description: !trip_details.description,
  included: !trip_details.included?.length,
  meetingPoint: !trip_details.meeting_point,
  price: !price,
});

/** A stored offer, to be changed and sent again. Its place is told once, where offers have it. */
export function offerFromBooking(booking: OfferedBooking): CustomTrip {
  const { address, details, ...trip_details } = booking.trip_details;
  const { experience_id, guest_id, host_id, number_of_adults, number_of_children, number_of_guest, trip_date } = booking;
  return {
    ...EMPTY_OFFER,
    ...startOf(trip_date),
    trip_date,
    address: toOfferAddress({ address, details }),
    experience_id,
    guest_id,
    host_id,
    number_of_adults,
    number_of_children,
    number_of_guest,
    price: booking.price.total.value,
    trip_details,
  };
}

/** An offer by what its host changes in one go: a day with its hour, a place with all that leads there. */
function partsOf({ trip_details, ...offer }: CustomTrip) {
  const { title, description, tripDuration, included, notIncluded, ...spot } = trip_details;
  const { date, time, trip_date, number_of_adults, number_of_children, number_of_guest, address } = offer;
  return {
    experience_id: offer.experience_id,
    price: offer.price,
    start: { date, time, trip_date },
    group: { number_of_adults, number_of_children, number_of_guest },
    title,
    description,
    tripDuration,
    lists: { included, notIncluded },
    place: { address, spot },
  };
}

/** An offer as it stands now, with what its host has changed of it since it was read. */
export function withHostsChanges(now: CustomTrip, before: CustomTrip, after: CustomTrip): CustomTrip {
  const parts = withChangedFields(partsOf(now), [partsOf(before)], partsOf(after));
  const { experience_id, price, start, group, lists, place, ...texts } = parts;
  const { address, spot } = place;
  return { ...now, ...start, ...group, experience_id, price, address, trip_details: { ...spot, ...lists, ...texts } };
}

/** Takes over everything from one of the host's experiences. A price that the host has set stays. */
export function withBaseExperience(offer: CustomTrip, experience: HostExperienceRecord): CustomTrip {
  const { attributes, lists, pricing, title, description, meetingPoint } = experience.details;
  const guests = offer.number_of_guest ?? 0;
  const isOnline = experience.details.experienceType === 'online';
  const largestGroup = Math.max(...Object.keys(pricing.searchable_price).map(Number));
  const pricePerPerson = pricing.searchable_price[Math.min(guests, largestGroup)] ?? 0;
  const based: CustomTrip = {
    ...offer,
    experience_id: experience.id,
    address: toOfferAddress(experience),
    price: offer.price || toPrice(pricePerPerson * guests),
    trip_details: {
      ...offer.trip_details,
      title,
      description,
      included: lists.included,
      notIncluded: lists.notIncluded ?? [],
      exactSpot: attributes.exactSpot ?? null,
      meetOption: attributes.meetOption ?? null,
      meeting_point: attributes.meetingPoint ?? null,
      public_meeting_point: attributes.meetingPoint ?? null,
      privateMeetingPoint: meetingPoint,
      tripDuration: {
        days: toWhole(attributes.duration_days),
        hours: toWhole(attributes.duration),
        minutes: toWhole(attributes.duration_minutes),
      },
      attributes: { ...offer.trip_details.attributes, isOnline },
    },
  };
  return isOnline ? withOnline(based) : based;
}

/** Clears what came from an experience. A video call stays one. */
export const withoutBaseExperience = (offer: CustomTrip): CustomTrip => {
  const { attributes } = offer.trip_details;
  const bare: CustomTrip = {
    ...offer,
    experience_id: null,
    address: NO_ADDRESS,
    trip_details: {
      ...offer.trip_details,
      title: '',
      description: '',
      included: [],
      notIncluded: [],
      meeting_point: null,
      public_meeting_point: null,
    },
  };
  return attributes?.isOnline ? withOnline(bare) : bare;
};

/** Moves the offer onto a video call. */
export const withOnline = (offer: CustomTrip): CustomTrip => ({
  ...offer,
  address: ONLINE_ADDRESS,
  trip_details: {
    ...offer.trip_details,
    attributes: { ...offer.trip_details.attributes, isOnline: true },
    meeting_point: 'Online',
  },
});

/** Brings it back to the place that it had before, if any. */
export function withoutOnline(offer: CustomTrip, { address, trip_details }: CustomTrip = EMPTY_OFFER): CustomTrip {
  const { meeting_point, public_meeting_point, exactSpot, meetOption } = trip_details;
  const attributes = { ...offer.trip_details.attributes, isOnline: false };
  return {
    ...offer,
    address,
    trip_details: { ...offer.trip_details, attributes, meeting_point, public_meeting_point, exactSpot, meetOption },
  };
}

/** A place as the search for places finds it. */
export interface FoundAddress {
  city?: string;
  country: string;
  postalcode?: string;
  housenumber?: string;
  street?: string;
}

export interface MeetingPoint {
  address: FoundAddress;
  latLng?: { lat: number; lng: number };
  exactSpot: string | null;
  meetingPoint: string;
  meetOption: string;
}

export const withMeetingPoint = (
  offer: CustomTrip,
  { address, latLng, exactSpot, meetingPoint, meetOption }: MeetingPoint,
): CustomTrip => ({
  ...offer,
  address: {
    city: address.city ?? '',
    components: {
      country: address.country,
      locality: address.city ?? '',
      postal_code: address.postalcode ?? '',
      street_number: address.housenumber ?? '',
    },
    country: address.country,
    formatted_address: meetingPoint,
    location: { lat: latLng?.lat ?? 0, lon: latLng?.lng ?? 0 },
    street: address.street ?? '',
  },
  trip_details: {
    ...offer.trip_details,
    exactSpot,
    meetOption,
    meeting_point: meetingPoint,
    public_meeting_point: meetingPoint,
  },
});
