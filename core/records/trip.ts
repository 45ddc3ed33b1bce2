import type { TripStatus } from 'core/constants/trip-status';

interface EuroAmount {
  value: number;
}

/** A day and a time on the clocks of the place: "yyyy-MM-ddTHH:mm". */
export type LocalDateTime = string;

/** The price of a trip, all amounts in euros. */
export interface TripPrice {
  /** Per person, without the service fee and before the experience's own discount. */
  price_pp: number;
  total_price: number;
  discounts_details: {
    is_experience_discounted: boolean;
    /** Always there, and without a discount the same as the full price. */
    experience_discounted_price_pp: number;
    experience_discounted_total_price: number;
    /** Travel credits. */
    referral_discount: number;
    regular_coupon_discount: number;
  };
  price: { total_with_service_fee: EuroAmount; service_fee_amount: EuroAmount };
  /** What the guest pays in the end, after coupons and credits. */
  your_price: number;
  /** Codes joined by ",". Those that contain "contribution" are internal. */
  coupon_code?: string;
  /** Still to be paid online. Up to 0.5 counts as nothing. */
  required_payment: number;
  /** To be paid to the host in cash on the day. */
  host_cash_amount: number;
}

export interface TripGroup {
  number_of_adults: number;
  number_of_children: number;
  /** Those who pay. */
  number_of_guest: number;
  numberOfGuestsIncludingChildren: number;
  /** Children join free. */
  isFamilyFriendly: boolean;
}

/** What a booking would be: a trip that isn't stored and has no id. */
export interface TripPreview extends TripPrice, TripGroup {
  status: TripStatus;
  title: string;
  photo?: string;
  experience_id: string;
  experience_type: string;
  experience_attributes: { instantConfirmation?: boolean | string };
  experience_has_instant_confirmation: boolean;
  trip_details: { attributes: { isOnline: boolean }; preferredHostLanguage?: string };
  /** Ends in "PO" for a personalized offer, whose group the guest can't change. */
  source_type: string;
  host: { firstName: string; photo: string; languages: { language_code: string }[] };
  host_id: string;
  /** Travel agents pay in a portal of their own. */
  guest: { is_agent: boolean; photo?: string };
  city: string;
  country: string;
  trip_date: LocalDateTime;
  /** False: the guest is charged once the host has confirmed. */
  direct_payment_required: boolean;
}

/** One booking of an experience with a host, at a time, for a group. */
export interface Trip extends TripPreview {
  /** The part before the first "-" is the booking number that people see. */
  id: string;
}

/** A trip as its guest sees it afterwards. */
export interface GuestTrip extends Trip {
  can_be_reviewed: boolean;
  review?: { id: string; rating: number; comment: string };
}

/** What a guest books. */
export interface ReservationRequest {
  experienceId: string;
  hostId: string;
  dateTime: LocalDateTime;
  /** Those who pay: the adults alone when the experience is family friendly. */
  numberOfPeople: number;
  numberOfChildren: number;
  tripType?: string;
  coupon_codes?: readonly string[];
  packageId?: string;
  packageDate?: string;
  experienceExtrasIds?: readonly string[];
}

/** The body that asks for the price of a trip. */
export interface DryRunBody {
  coupon_codes: readonly string[] | null;
  dateTime: LocalDateTime;
  numberOfPeople: number;
  numberOfChildren: number;
  packageId: string | null;
  packageDate: string | null;
  experience_id: string;
  host_id: string;
  trip_type: string;
  experienceExtrasIds: readonly string[];
}

/** The body that books it. */
export interface ReservationBody extends DryRunBody {
  abTests: string;
  preferred_host_language?: string;
}

/** A place in the group of a trip. One with nothing but its number is free. */
export interface OtherGuest {
  /** From 0. */
  seqId: number;
  email?: string;
  firstName?: string;
  photo?: string;
  age?: number;
  phone?: string;
  id?: string;
  account_id?: string;
}

/** A trip after its cancellation. Still "CONFIRMED" means that it went to another host. */
export interface CancelledTrip {
  status: TripStatus;
  host_id: string;
}
