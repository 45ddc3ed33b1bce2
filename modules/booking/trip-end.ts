import { addDays, addHours, addMinutes } from 'date-fns';
import type { Booking } from 'core/records/booking';

/** Days keep the time on the clock, also when the clocks change in between. */
export const addTripDuration = (start: Date, { days, hours, minutes }: Booking['tripDuration']) =>
  addDays(addHours(addMinutes(start, minutes), hours), days);
