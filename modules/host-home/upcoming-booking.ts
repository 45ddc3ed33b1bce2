import { format, isSameDay } from 'date-fns';
import type { Booking } from 'core/records/booking';
import type { OtherGuest } from 'core/records/trip';
import { getBookingStart, isOnReadersClock } from 'modules/booking/booking-start';
import { addTripDuration } from 'modules/booking/trip-end';
import { getGuestOffset, shiftDateBetweenTimezones } from 'modules/experience/timezone-offsets';

/** Companies whose customers host and guest deal with like with everybody else. */
const OPEN_PARTNERS = ['avelor', 'zintrap', 'quorbel'];

/** Booked by a company for somebody else, who can't be reached over the company's account. */
export const isPartnerBooking = ({ guest: { company_name } }: Booking) =>
  !!company_name && !OPEN_PARTNERS.includes(company_name.toLowerCase());

/** The one with whom a host deals: the other side of the booking, or for a partner's customers the first of them. */
export function getCounterpart(booking: Booking, accountId: string, partnerGuest?: OtherGuest) {
  const { guest, host, guest_id, host_id } = booking;
  const isOwnTrip = guest.id === accountId;
  const { photo, firstName } = isOwnTrip ? host : guest;
  if (isPartnerBooking(booking)) return { photo, name: partnerGuest?.firstName ?? '', phone: partnerGuest?.phone };
  return { photo, name: firstName, phone: isOwnTrip ? undefined : guest.phone, contactId: isOwnTrip ? host_id : guest_id };
}

/** Where a trip stands at a moment, and what is said of its days and hours: all by the clock on which it starts. */
export function getTripTimes(booking: Booking, moment: Date) {
  const { zoneOffset, duration, tripDuration } = booking;
  const isOnOwnClock = !zoneOffset || isOnReadersClock(booking);
  const now = isOnOwnClock ? moment : shiftDateBetweenTimezones(moment, getGuestOffset(), zoneOffset);
  const start = getBookingStart(booking);
  const end = addTripDuration(start, tripDuration);
  const isOver = end <= now;
  const isNow = start <= now && !isOver;
  const isLong = duration > 24;
  const day = format(start, 'd MMMM');
  const days = isLong ? `${day} - ${format(end, 'd MMMM')}` : day;
  return {
    isOver,
    isNow,
    start,
    day: isNow ? 'Now' : isOver ? 'Just finished' : isSameDay(start, now) ? 'Today' : days,
    hours: isLong ? `${format(start, 'HH:mm')} (${duration}h)` : `${format(start, 'HH:mm')}–${format(end, 'HH:mm')}`,
  };
}

/** "2 adults + 1 kid", or nothing without adults. */
export function getPartyText({ number_of_adults: adults, number_of_children: children }: Booking) {
  if (!adults) return '';
  const kids = children ? ` + ${children} ${children === 1 ? 'kid' : 'kids'}` : '';
  return `${adults} ${adults === 1 ? 'adult' : 'adults'}${kids}`;
}
