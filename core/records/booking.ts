import type { TripStatus } from 'core/constants/trip-status';
import type { ListReply, Related } from './list-reply';
import type { OfferTripDetails } from './offer';
import type { LocalDateTime, TripGroup } from './trip';

interface Position {
  lat: number;
  lon: number;
}

/** One of the two people of a booking, as the other one may see them. */
export interface BookingPerson {
  id: string;
  firstName: string;
  photo: string;
}

/** A trip as the inbox, its host and its guest look after it. */
export interface Booking extends TripGroup {
  id: string;
  status: TripStatus;
  previous_status?: TripStatus;
  title: string;
  photo: string;
  experience_id: string | null;
  trip_date: LocalDateTime;
  /** The clocks of the place: "+09:00". */
  zoneOffset: string;
  /** For people: "Europe/Rome". */
  time_zone: string;
  /** Hours. */
  duration: number;
  tripDuration: { days: number; hours: number; minutes: number };
  prettyDuration: string;
  datePassed: boolean;

  host_id: string;
  host: BookingPerson & { fullName: string; pretty_url: string };
  guest_id: string;
  guest: BookingPerson & {
    account_id: string;
    company_name?: string;
    /** Once the booking is confirmed. */
    phone?: string;
    spokenLanguages: string[];
    address?: { country?: string };
    day_of_birth?: string;
  };
  /** A partner's own reference. */
  external_id?: string;

  isReschedulable: boolean;
  /** Booked less than a day before the start. */
  is_same_day_booking: boolean;
  latestRefundableDate: string;
  latestRefundableCancellationDate: string;
  cancel_date?: LocalDateTime;
  can_be_reviewed: boolean;

  included: string[];
  not_included: string[];
  meeting_point: string;
  hide_meeting_point: boolean;
  location: { location: Position; components: { country: string; locality: string } };
  long_description: string;
  trip_details: {
    attributes: { isOnline: boolean };
    preferredHostLanguage?: string;
    onlineVideoLink?: string;
    exactSpot?: string;
    meetOption?: string;
    address?: { location: Position };
  };

  /** `fee` is the factor between what the guest pays and what the host gets. */
  price: { total: { value: number }; fee: number; total_with_service_fee: { value: number } };
  experience_discount: { discount: number };
  payment: {
    host_cash_amount: number;
    payment_to_host_amount: number;
    host_transfer_amount_after_booking: number;
    coupon_discount: number;
  };
  referral: { discount: number };
}

export type BookingList = Omit<ListReply<Booking>, 'relations'>;

/** How an account and one of its contacts stand: ids of bookings, where there are such. */
export interface ContactBookings {
  /** The contact's account id. */
  contact: string;
  total: number;
  firstActionable?: string;
  firstUpcoming?: string;
  lastModified?: string;
}

export type BookingsOfContacts = ListReply<ContactBookings, Related<'booking', Booking>>;

/** A personalized offer as its host opens it again. */
export interface OfferedBooking {
  id: string;
  status: TripStatus;
  guest_id: string;
  host_id: string;
  experience_id: string | null;
  trip_date: LocalDateTime;
  number_of_adults: number;
  number_of_children: number;
  number_of_guest: number;
  total_price: number;
  price: { feePercentage: number; total: { value: number } };
  trip_details: OfferTripDetails;
}
