import type { Booking } from 'core/records/booking';
import type { OtherGuest } from 'core/records/trip';

/** Whom a booking is for, as far as is known of them. */
export type MainGuest = Partial<Booking['guest']> & Pick<OtherGuest, 'age'>;

/** A partner company books for somebody else: the first of those who come along. */
export const isByPartner = ({ guest, external_id }: Booking) => !!guest && !!external_id;

export type BookingRole = 'host' | 'guest' | 'fellow';

/** What an account is to a booking. Fellows come along, and may look but not change anything. */
export function roleOf(accountId: string, { host, guest }: Booking, mainGuest: MainGuest): BookingRole {
  if (accountId === host.id) return 'host';
  return accountId === (mainGuest.account_id ?? mainGuest.id) || accountId === guest.id ? 'guest' : 'fellow';
}
