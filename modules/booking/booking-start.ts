import { differenceInYears, parseISO } from 'date-fns';
import type { Booking } from 'core/records/booking';
import { isOnline } from './trip-values';

type Started = Pick<Booking, 'trip_date' | 'zoneOffset' | 'trip_details'>;

/** Whoever joins a video call does so from where they are. */
export const isOnReadersClock = ({ zoneOffset, trip_details }: Omit<Started, 'trip_date'>) =>
  !!zoneOffset && isOnline({ trip_details });

/** When a booking begins: on the clocks of its place, but for a video call on the reader's own. */
export const getBookingStart = (booking: Started): Date =>
  parseISO(isOnReadersClock(booking) ? booking.trip_date + booking.zoneOffset : booking.trip_date);

/** Whether a day lies so far ahead that its year has to be told. */
export const isYearAway = (start: Date) => differenceInYears(start, new Date()) > 0;
