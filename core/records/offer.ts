import type { TripStatus } from 'core/constants/trip-status';
import type { PostalAddress } from './host-experience';
import type { LocalDateTime } from './trip';

/** The place of an offer, as it is sent. The backend answers with a `PostalAddress`. */
export interface OfferAddress {
  city: string | null;
  components: { country: string | null; locality: string | null; postal_code: string | null; street_number?: string };
  country: string | null;
  formatted_address: string | null;
  location: { lat: number; lon: number };
  street: string | null;
}

export interface TripDetails {
  title: string;
  description: string;
  included: string[];
  notIncluded: string[];
  /** "guest-pickup", "meeting-point" or "private-address". */
  meetOption: string | null;
  meeting_point: string | null;
  public_meeting_point: string | null;
  privateMeetingPoint?: string;
  exactSpot: string | null;
  tripDuration: { days: number | null; hours: number | null; minutes: number | null };
  /** Whole hours, as a guest asked for them. */
  duration?: number;
  attributes?: { isOnline?: boolean };
}

/** As stored: the place stands beside the other facts, or below `details`. */
export type OfferTripDetails = TripDetails & { address?: PostalAddress; details?: { address?: PostalAddress } };

/** A host's offer to one guest. */
export interface CustomTrip {
  address: OfferAddress;
  /** "yyyy-MM-dd" */
  date: string | null;
  /** "HH:mm" */
  time: string | null;
  trip_date: LocalDateTime | null;
  /** The experience that it is based on; null when it is made entirely to measure. */
  experience_id: string | null;
  guest_id: string | null;
  host_id: string | null;
  number_of_adults: number | null;
  number_of_children: number | null;
  number_of_guest: number | null;
  /** Euros for the whole group. */
  price: number | null;
  status: 'PROPOSAL';
  trip_details: TripDetails;
  /** The guest's request that it answers. */
  user_request_id: string | null;
  isFamilyFriendly?: boolean;
}

/** A filled `error` means that the offer was not taken, whatever the status says. */
export interface CustomTripReply {
  error?: string;
}

/** The platform's share of an offer. */
export interface FeeDryRun {
  feePercentage: number;
}

/** What a guest asked a host for. */
export interface OfferRequest {
  id?: string;
  /** The guest's account. */
  from: string;
  /** The host's account. */
  to?: string;
  parameters: {
    requestDate: LocalDateTime;
    /** Children included. */
    requestPeople: number;
    requestChildren: number;
    message?: string;
    account?: { isFamilyFriendly?: boolean };
  };
  experience_id?: string | null;
  experience?: {
    title: string;
    description: string;
    isFamilyFriendly?: boolean;
    lists?: { included?: string[]; notIncluded?: string[] };
    address?: PostalAddress;
    details?: { address?: PostalAddress };
  };
  /** The experience's price for this group, in euros. */
  exp_based_price?: number | null;
  /** Hours. */
  duration?: number;
  isFamilyFriendly?: boolean;
  /** The booking that it was read from, and what had become of it. */
  trip_id?: string;
  trip_status?: TripStatus;
  /** The platform's share of that booking in percent, and whether that is the one for video calls. */
  tdFee?: number;
  isOnline?: boolean;
}
