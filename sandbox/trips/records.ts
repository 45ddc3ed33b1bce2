/*
 * Turns a stored trip into what the checkout, the guest and the host read. previewOf is the base:
 * tripOf adds the id and guestTripOf the review, while bookingOf builds its own, fuller record and
 * borrows only the title from it. Prices, refund dates and the host's share are worked out anew at
 * each reading, and nothing here changes the trip. Where an offer has details of its own, they
 * come before those of the experience, and texts of the experience are taken in the reader's
 * language where there is a translation.
 */
import type { Context } from 'hono';
import type { Booking, OfferedBooking } from 'core/records/booking';
import type { PostalAddress } from 'core/records/host-experience';
import type { CustomTrip } from 'core/records/offer';
import type { GuestTrip, Trip, TripPreview } from 'core/records/trip';
import { instantOf, offsetOf } from '../market/clock';
import { findHost, findOffer } from '../market/market';
import { titleFor, wordsFor } from '../market/translations';
import { readersLanguage } from '../requests';
import { findPerson } from '../sessions';
import { hostShareOf } from './fees';
import { participant } from './people';
import { cents, groupOf, priceOf } from './price';
import { isHostPaid, momentAt, refundDatesOf } from './refund';
import { hasStarted, HOUR, isOnline, nowAt, placeOf, timeZoneOf, type StoredTrip } from './stored-trip';

const PICTURE = '/cloudinary/image/upload/rome/header.jpg';

/**
 * Undefined for a trip made to measure, which has no experience, so whoever calls this needs a
 * fallback for each field.
 */
const experienceOf = ({ experienceId }: StoredTrip) => findOffer(experienceId ?? '')?.experience;

/** An offer keeps its host's title, unless that is the experience's own. */
function titleOf(c: Context, trip: StoredTrip) {
  const experience = experienceOf(trip);
  const offered = trip.offer?.trip_details.title;
  // A title equal to the experience's own goes on to titleFor, so that the reader gets it
  // translated. A host's own title has no translation to look up.
  if (offered && offered !== experience?.title) return offered;
  return experience ? titleFor(experience, readersLanguage(c)) : 'A day made for you';
}

/** The trip as its checkout reads it, before it is stored. */
export function previewOf(c: Context, trip: StoredTrip): TripPreview {
  const experience = experienceOf(trip);
  const host = participant(c, trip.hostId);
  // Looks for the host on the market first and then among the people with an account. If neither
  // knows the host, the preview falls back to English as the language.
  const speaker = findHost(trip.hostId)?.record ?? findPerson(c, ({ id }) => id === trip.hostId)?.account;
  // The attribute is text, so it is compared with 'true': the text 'false' would count as true by
  // itself.
  const isInstant = experience?.attributes.instantConfirmation === 'true';
  const offered = trip.offer?.address;
  // The offer's address counts only if it names a city and the trip isn't online. Otherwise the
  // place of the experience holds, or else the host's.
  const where = offered?.city && !isOnline(trip) ? offered : placeOf(trip);
  return {
    status: trip.status,
    title: titleOf(c, trip),
    photo: experience?.mainPhoto ?? PICTURE,
    experience_id: trip.experienceId ?? '',
    experience_type: isOnline(trip) ? 'online' : (experience?.experienceType ?? 'tours'),
    experience_attributes: { instantConfirmation: experience?.attributes.instantConfirmation ?? 'false' },
    experience_has_instant_confirmation: isInstant,
    trip_details: { attributes: { isOnline: isOnline(trip) }, preferredHostLanguage: trip.language },
    source_type: trip.offer ? 'webPO' : 'web',
    host: {
      firstName: host?.firstName ?? '',
      photo: host?.photo ?? '',
      languages: speaker?.languages ?? [{ language_code: 'en' }],
    },
    host_id: trip.hostId,
    guest: { is_agent: false, photo: participant(c, trip.guestId)?.photo },
    city: where?.city ?? '',
    country: where?.country ?? '',
    trip_date: trip.start,
    direct_payment_required: isInstant,
    ...groupOf(trip),
    ...priceOf(trip),
  };
}

export const tripOf = (c: Context, trip: StoredTrip): Trip => ({ id: trip.id, ...previewOf(c, trip) });

function hasEnded(trip: StoredTrip) {
  const { days, hours, minutes } = durationOf(trip);
  // Sets the clock back by the trip's length instead of adding it to the start. A trip of three
  // hours from 10:00 has ended from 13:00 on, when the clock set back shows 10:00. Both sides are
  // local times at the place in the same form, so comparing them as text puts them in order.
  return trip.start <= nowAt(trip, -((days * 24 + hours) * 60 + minutes) * 60_000);
}
/**
 * A trip is reviewed once. Reading a confirmed trip makes it COMPLETED only when more than four
 * hours have passed since its start, so the second case lets the guest of a three-hour trip write
 * an hour earlier.
 */
const canBeReviewed = (trip: StoredTrip) =>
  !trip.review && (trip.status === 'COMPLETED' || (trip.status === 'CONFIRMED' && hasEnded(trip)));

export const guestTripOf = (c: Context, trip: StoredTrip): GuestTrip => ({
  ...tripOf(c, trip),
  can_be_reviewed: canBeReviewed(trip),
  ...(trip.review && { review: trip.review }),
});

function durationOf(trip: StoredTrip) {
  const attributes = experienceOf(trip)?.attributes;
  // Days, hours and minutes fall back one by one, and a 0 in the offer is kept. The attributes go
  // through Number, and with no hours given anywhere the trip counts as three hours long.
  const own = trip.offer?.trip_details.tripDuration;
  const days = own?.days ?? Number(attributes?.duration_days ?? 0);
  const hours = own?.hours ?? Number(attributes?.duration ?? 3);
  const minutes = own?.minutes ?? Number(attributes?.duration_minutes ?? 0);
  return { days, hours, minutes };
}

/** "1 day 2 hours 30 minutes" */
function inWords({ days, hours, minutes }: ReturnType<typeof durationOf>) {
  // Parts that are zero are left out: 0 days, 5 hours and 0 minutes become "5 hours". If all are
  // zero, the text is empty.
  const parts = [`${days} day`, `${hours} hour`, `${minutes} minute`].filter((part) => !part.startsWith('0'));
  // The space after the 1 matters: without it, 10 hours or 15 minutes would lose their plural.
  return parts.map((part) => (part.startsWith('1 ') ? part : `${part}s`)).join(' ');
}

/** The trip as its host and its guest look after it. */
export function bookingOf(c: Context, trip: StoredTrip): Booking {
  const experience = experienceOf(trip);
  // Undefined without an experience. The texts below then come from the offer or end up empty.
  const words = experience && wordsFor(experience, readersLanguage(c));
  const place = placeOf(trip);
  const host = participant(c, trip.hostId);
  const guest = participant(c, trip.guestId);
  const price = priceOf(trip);
  const duration = durationOf(trip);
  // What the experience's discount takes off the whole group's price. It is 0 for an offer, since
  // priceOf gives those no discount.
  const discount = cents(price.total_price - price.discounts_details.experience_discounted_total_price);
  const share = hostShareOf(trip);
  // If the host isn't paid, the share and the cash both become 0, so that the transfer below,
  // which is the share less the cash, is 0 as well.
  const [toHost, cash] = isHostPaid(trip) ? [share, price.host_cash_amount] : [0, 0];
  // Decides whether the host sees the guest's phone number, whether an online trip has its video
  // link, and whether the meeting point is marked as hidden. This is narrower than isBooked in
  // reserve.ts, which also counts trips that still wait for the host's yes.
  const isBooked = ['CONFIRMED', 'COMPLETED'].includes(trip.status);
  // The beginning is enough, because the status also tells who cancelled, as in CANCELLEDBYGUEST.
  const isCancelled = trip.status.startsWith('CANCELLED');
  /** What the guest's bill and the host's begin with, so that both come to what was paid. */
  const total = cents(price.price.total_with_service_fee.value + discount);
  // The discount is added back to the total here and taken off again in coupon_discount. With a
  // list price of 100, a discount of 10, a fee of 9 and a coupon of 9.90, the bill begins at 109,
  // loses 19.90 and ends at the 89.10 that the guest pays.
  const chosen = trip.offer?.address.location;
  // An offer's location counts only with a latitude other than 0, as offers can be stored with 0
  // where no place was known. After it come the experience's location and then the middle ground
  // of placeOf.
  const position = (chosen?.lat && chosen) || (experience?.address.location ?? { lat: place?.lat ?? 0, lon: place?.lon ?? 0 });
  const details = trip.offer?.trip_details;
  const meetingPoint = details?.meeting_point ?? (words?.attributes ?? experience?.attributes)?.meetingPoint ?? '';
  // Missing until setStatus has changed the status for the first time, and then the field is left
  // out.
  const previous = trip.previousStatus;
  return {
    id: trip.id,
    status: trip.status,
    ...(previous && { previous_status: previous }),
    title: previewOf(c, trip).title,
    photo: experience?.mainPhoto ?? PICTURE,
    experience_id: trip.experienceId,
    trip_date: trip.start,
    zoneOffset: offsetOf(timeZoneOf(trip), instantOf(timeZoneOf(trip), trip.start)),
    time_zone: timeZoneOf(trip),
    duration: duration.days * 24 + duration.hours + duration.minutes / 60,
    tripDuration: duration,
    prettyDuration: trip.offer ? inWords(duration) : (experience?.prettyDuration ?? ''),
    datePassed: hasStarted(trip),
    ...groupOf(trip),
    host_id: trip.hostId,
    host: {
      id: trip.hostId,
      firstName: host?.firstName ?? '',
      fullName: host?.fullName ?? '',
      photo: host?.photo ?? '',
      pretty_url: host?.pretty_url ?? '',
    },
    guest_id: trip.guestId,
    guest: {
      id: trip.guestId,
      account_id: trip.guestId,
      firstName: guest?.firstName ?? '',
      photo: guest?.photo ?? '',
      spokenLanguages: guest?.spokenLanguages ?? [],
      address: guest?.address,
      day_of_birth: guest?.day_of_birth,
      ...(guest?.company_name && { company_name: guest.company_name }),
      ...(isBooked && { phone: guest?.phone }),
    },
    ...(trip.externalId && { external_id: trip.externalId }),
    isReschedulable:
      !!experience && ['CONFIRMED', 'UNCONFIRMED'].includes(trip.status) && trip.start > momentAt(trip, Date.now() + 48 * HOUR),
    ...refundDatesOf(trip),
    ...(isCancelled && { cancel_date: momentAt(trip, trip.changed) }),
    can_be_reviewed: canBeReviewed(trip),
    included: details?.included ?? words?.included_translated ?? experience?.lists.included ?? [],
    not_included: details?.notIncluded ?? words?.not_included_translated ?? experience?.lists.notIncluded ?? [],
    meeting_point: meetingPoint,
    hide_meeting_point: !isBooked,
    location: { location: position, components: { country: place?.country ?? '', locality: place?.city ?? '' } },
    long_description:
      details?.description ||
      words?.description_manual_translated ||
      words?.description_auto_translated ||
      experience?.description ||
      '',
    trip_details: {
      attributes: { isOnline: isOnline(trip) },
      preferredHostLanguage: trip.language,
      ...(isOnline(trip) && isBooked && { onlineVideoLink: `https://video.tavendi.example/${trip.id.slice(0, 8)}` }),
      exactSpot: details?.exactSpot ?? undefined,
      meetOption: details?.meetOption ?? experience?.attributes.meetOption,
      address: { location: position },
    },
    price: {
      total: { value: total },
      fee: share > 0 ? total / share : 1,
      total_with_service_fee: price.price.total_with_service_fee,
    },
    experience_discount: { discount },
    payment: {
      host_cash_amount: cash,
      payment_to_host_amount: toHost,
      host_transfer_amount_after_booking: cents(Math.max(0, toHost - cash)),
      coupon_discount: cents(discount + price.discounts_details.regular_coupon_discount),
    },
    referral: { discount: 0 },
  };
}

/** Offers are sent with one form of address and read with another. */
const toPostalAddress = ({
  city,
  street,
  country,
  formatted_address,
  components,
  location,
}: CustomTrip['address']): PostalAddress => ({
  city: city ?? '',
  street: street ?? '',
  country: country ?? '',
  formatted_address: formatted_address ?? '',
  components: {
    country: components.country ?? '',
    locality: components.locality ?? '',
    postal_code: components.postal_code ?? '',
    street_number: components.street_number ?? '',
  },
  geometry: { location },
});

/** The offer as its host opens it again. */
export const offeredBookingOf = (trip: StoredTrip, offer: CustomTrip, feePercentage: number): OfferedBooking => ({
  id: trip.id,
  status: trip.status,
  guest_id: trip.guestId,
  host_id: trip.hostId,
  experience_id: trip.experienceId,
  trip_date: trip.start,
  number_of_adults: trip.adults,
  number_of_children: trip.children,
  number_of_guest: trip.adults + trip.children,
  total_price: offer.price ?? 0,
  price: { feePercentage, total: { value: offer.price ?? 0 } },
  trip_details: { ...offer.trip_details, address: toPostalAddress(offer.address) },
});
