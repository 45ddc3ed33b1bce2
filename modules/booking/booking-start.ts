import { differenceInYears, parseISO } from 'date-fns';
import type { Booking } from 'core/records/booking';

const isOnline = ({ trip_details }: Pick<Booking, 'trip_details'>) => !!trip_details?.onlineVideoLink;

/** When a booking begins: on the clocks of its place, but for a video call on the reader's own. */
export function getBookingStart(booking: Pick<Booking, 'trip_date' | 'zoneOffset' | 'trip_details'>): Date {
  const { trip_date, zoneOffset } = booking;
  return parseISO(isOnline(booking) && zoneOffset ? trip_date + zoneOffset : trip_date);
}

/** Whether a day lies so far ahead that its year has to be told. */
export const isYearAway = (start: Date) => differenceInYears(start, new Date()) > 0;
