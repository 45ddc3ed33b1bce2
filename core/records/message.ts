import type { TripStatus } from 'core/constants/trip-status';
import type { Booking } from './booking';
import type { ListReply, Related } from './list-reply';
import type { LocalDateTime } from './trip';

export type RequestStatus = 'READ' | 'UNREAD' | 'ACCEPTED' | 'REJECTED' | 'CANCELLED' | 'EXPIRED';

/** An entry of a conversation. Which fields it has tells its kind; only what people write carries `isCensored`. */
export interface InboxMessage {
  id: string;
  from: string;
  to: string;
  /** Empty for something shared. */
  body: string;
  /** Milliseconds. */
  created_at: number;
  status: 'READ' | 'UNREAD';
  isCensored?: boolean | null;
  type?:
    | 'SharedProfile'
    | 'SharedExperience'
    | 'SharedLocation'
    | 'ListedTripNotification'
    | 'TripChangeNotification'
    | 'CustomTripNotification'
    | 'NewCustomTripRequestClean'
    | 'NewCustomTripRequestFromExperience';
  /** Of a news about a booking or a review. */
  title?: string;
  review_id?: string;
  /** A wish for another date. */
  change?: 'CHANGEDATETIMEREQUEST';
  trip_id?: string;
  trip_status?: TripStatus;
  guest_id?: string;
  profile_id?: string;
  experience_id?: string;
  experience?: { title: string };
  location?: SharedLocation;
  requestStatus?: RequestStatus;
  parameters?: {
    requestDate?: LocalDateTime;
    /** Children included. */
    requestPeople?: number;
    requestChildren?: number;
    /** Euros per person. */
    requestBudget?: number | null;
    message: string;
  };
}

export interface SharedLocation {
  lat: number;
  lng: number;
}

/** A conversation in the inbox. */
export interface MessageThread {
  /** The other one's account id. */
  id: string;
  unread: number;
  last?: InboxMessage;
  firstActionableBooking?: { id: string };
}

export interface ContactProfile {
  firstName: string;
  photo: string;
  company_name?: string;
  is_host: boolean;
  personal_title: string;
  pretty_url: string;
  address: { city?: string; country?: string };
  /** Names of languages. */
  spokenLanguages: string[];
  day_of_birth?: string;
}

export type ThreadPage = ListReply<MessageThread, Related<'contact', ContactProfile> | Related<'booking', Booking>>;

/** A stretch of a conversation, newest first. */
export interface ChatPage {
  hits: InboxMessage[];
  /** In the whole conversation. */
  total: number;
}

/** A guest's first words to a host, or a wish for an offer. */
export interface OfferRequestDraft {
  body: string;
  requestType: 'NEWCUSTOMTRIP' | 'MESSAGE';
  /** The host's account id. */
  to: string;
  /** When, and for how many: a question can do without. */
  date?: LocalDateTime;
  /** Children included. */
  number_of_people?: number;
  number_of_children?: number;
  source?: 'experience_page' | 'host_page';
  experience_id?: string;
  budget_per_person?: number | null;
}
