import type { Account } from './account';
import type { LocalDateTime } from './trip';

/** What somebody who is invited to join a booking may know of it. */
export interface InvitationBooking {
  id: string;
  title: string;
  tripDate: LocalDateTime;
  /** The clocks of an online experience: "+02:00". */
  timeZoneOffset?: string;
  duration: { days: number; hours: number; minutes: number };
  prettyDuration: string;
  host: { firstname: string; photo: string };
  /** Who booked, and invites. */
  mainGuest: { firstname: string };
  experience?: { shortId: string; image: string };
}

/** What the account of an invited guest tells those who lead and those who booked. The e-mail is the one that was invited. */
export interface JoiningGuest extends Pick<
  Account,
  'email' | 'firstName' | 'lastName' | 'photo' | 'phone' | 'day_of_birth' | 'gender'
> {
  account_id: string;
  country?: string;
}
