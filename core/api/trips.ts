import { tabStorage } from 'core/browser/device-storage';
import { getAbTestsString } from 'core/experiments/assignments';
import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { InvitationBooking, JoiningGuest } from 'core/records/invitation';
import type {
  CancelledTrip,
  DryRunBody,
  GuestTrip,
  LocalDateTime,
  OtherGuest,
  ReservationBody,
  ReservationRequest,
  Trip,
  TripPreview,
} from 'core/records/trip';
import { withSign } from 'core/time/with-sign';
import { fillGaps } from './fill-gaps';
import { withServerTest } from './with-server-test';

/** The group by which the backend counts its service fee. */
const FEE_GROUP = { isServiceFeeGroup: 'GroupA' };

const fromPage = (name: string) => new URLSearchParams(window.location.search).get(name);

const bodyOf = (request: ReservationRequest): DryRunBody => ({
  coupon_codes: request.coupon_codes ?? [],
  dateTime: request.dateTime,
  numberOfPeople: request.numberOfPeople,
  numberOfChildren: request.numberOfChildren,
  packageId: fromPage('packageId'),
  packageDate: fromPage('packageDate'),
  experience_id: request.experienceId,
  host_id: request.hostId,
  trip_type: request.tripType ?? 'PRIVATE',
  experienceExtrasIds: request.experienceExtrasIds ?? [],
});

/** Books an experience; the guest has yet to pay. */
export function postReservation(request: ReservationRequest) {
  const dryRun = bodyOf(request);
  const language = tabStorage.read(`host-langcode-${request.experienceId}`);
  const body: ReservationBody = {
    ...dryRun,
    coupon_codes: request.coupon_codes ?? null,
    packageId: request.packageId ?? dryRun.packageId,
    packageDate: request.packageDate ?? dryRun.packageDate,
    abTests: getAbTestsString(),
    ...(language && { preferred_host_language: language }),
  };
  const url = withQueryValues(address`/api/v1/trips/reservation`, FEE_GROUP);
  return withServerTest(apiClient(url, { repeat: false }).post<Trip>)(body);
}

/** What a booking would cost. */
export const postTripDryRun = (request: ReservationRequest) =>
  withServerTest(apiClient(withQueryValues(address`/api/v1/trips/dryrun`, FEE_GROUP)).post<TripPreview>)(bodyOf(request));

export const getTrip = (id: string) => apiClient(address`/api/v1/trips/${id}`).get<Trip>();

/** The trip as its guest sees it, with the review that there is or may still be. */
export const getGuestTrip = (id: string) => apiClient(address`/api/v1/guest/trip/${id}`).get<GuestTrip>();

/** Changes the group before it is paid for; the answer has the new prices. */
export const updateTripGuests = (id: string, adults: number, children: number) =>
  apiClient(address`/api/v1/trips/reservation/${id}`).put<Trip>({ number_of_adults: adults, number_of_children: children });

export const setTripPreferredLanguage = (id: string, languageCode: string) =>
  apiClient(address`/api/v1/trips/${id}/preferred-language/${languageCode}`).post({});

export const rescheduleTrip = ({ id, date }: { id: string; date: LocalDateTime }) =>
  apiClient(address`/api/v1/trips/${id}`, { repeat: false }).put({ trip_date: date });

/** Cancels a trip, or hands it to another host when it is the host who can't come. */
export const cancelTrip = ({ id }: { id: string }) => apiClient(address`/api/v2/trip/${id}`).delete<CancelledTrip>();

/** Guests write coupons with or without a "#" in front, and as large as they like. */
export const toCouponCode = (typed: string) => typed.toLowerCase().replace('#', '');
const couponAddress = (tripId: string, code: string) => address`/api/v1/trips/${tripId}/coupon/${toCouponCode(code)}`;

export const addTripCoupon = (tripId: string, code: string) => apiClient(couponAddress(tripId, code)).post<Trip>();
export const removeTripCoupon = (tripId: string, code: string) => apiClient(couponAddress(tripId, code)).delete<Trip>();

/** The other people of a trip's group. */
export const requestOtherGuests = (tripId: string) => apiClient(address`/api/v3/trips/${tripId}/otherguests`).get<OtherGuest[]>();

export const saveOtherGuest = (tripId: string, guest: OtherGuest) =>
  apiClient(address`/api/v3/trips/${tripId}/otherguest/${guest.seqId}`).put<OtherGuest>(guest);

/** What somebody with the link may know of a booking that they are invited to. Works without an account. */
export async function getInvitation(tripId: string) {
  const url = address`/api/v1/trip/${tripId}/other-guest/invitation`;
  const sent = await apiClient(url).get<Partial<InvitationBooking>>();
  const { timeZoneOffset, ...booking } = fillGaps<InvitationBooking>(sent, { duration: { days: 0, hours: 0, minutes: 0 } });
  return { ...booking, ...(timeZoneOffset && { timeZoneOffset: withSign(timeZoneOffset) }) };
}

/** Takes a place in the group of a booking. */
export const acceptInvitation = (tripId: string, guest: JoiningGuest) =>
  apiClient(address`/api/v3/trips/invitation/${tripId}/otherguests`).post([guest]);
