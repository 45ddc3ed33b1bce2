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
